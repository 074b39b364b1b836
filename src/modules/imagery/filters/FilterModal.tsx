/*
 * Lets the user edit a selection in a modal and hands it to the page in one go when it is applied.
 * Applying splits the selection: filter lists go to setFilters, while order and kind of picture
 * have setters of their own.
 */
import type { ComponentProps } from "react";
import { ListFilterModal } from "@/components/ro-ru/filter-bar";
import { BasicFieldFilters, type FilterSelection, type MobileDropdown } from "./BasicFieldFilters";
import { type ImageryFilters, noFilters } from "./ImageryFilters";
import { imageTypes, sortOptions } from "./options";

interface FilterModalProps
  extends Required<Pick<ComponentProps<typeof BasicFieldFilters>, "fields" | "years">> {
  filters: ImageryFilters;
  imageType: string;
  sortCriteria: string;
  onClose: () => void;
  setFilters: (filters: ImageryFilters) => void;
  setImageType: (imageType: string) => void;
  setSortCriteria: (sortCriteria: string) => void;
}

/** The page's filters, and on a phone its order and kind of picture. It hears of them when they are applied. */
export const FilterModal = ({
  fields,
  filters,
  imageType,
  sortCriteria,
  years,
  onClose,
  setFilters,
  setImageType,
  setSortCriteria,
}: FilterModalProps) => {
  // Starts both dropdowns from the page's current state, so they show what is in force.
  const dropdowns: MobileDropdown[] = [
    { id: "imageType", label: "Type", options: imageTypes, defaultValue: imageType },
    { id: "sortCriteria", label: "Sort by", options: sortOptions, defaultValue: sortCriteria },
  ];

  // Taking the two dropdown values out first keeps them from ending up among the filters. With
  // groups [4] and sortCriteria "group" applied, the groups are replaced, the other lists stay,
  // the order is set and the type is left alone.
  const apply = ({ imageType, sortCriteria, ...chosen }: Partial<FilterSelection>) => {
    setFilters({ ...filters, ...chosen });
    if (sortCriteria) setSortCriteria(sortCriteria);
    if (imageType) setImageType(imageType);
  };

  // Clearing resets the three filter lists but neither the order nor the kind of picture.
  return (
    <ListFilterModal<FilterSelection>
      filters={filters}
      onApply={apply}
      onClear={() => setFilters(noFilters)}
      onClose={onClose}
      title="Filter imagery"
    >
      {(selection, choose) => (
        <BasicFieldFilters
          fields={fields}
          mobileOnlyDropdowns={dropdowns}
          selection={selection}
          setSelection={choose}
          years={years}
        />
      )}
    </ListFilterModal>
  );
};
