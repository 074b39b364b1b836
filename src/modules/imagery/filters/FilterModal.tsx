import { type ComponentProps, useState } from "react";
import { FilterActionButtonGroup } from "@/components/ro-ru/filter-bar";
import { CloseX } from "@/components/ro-ru/icon";
import { Modal, ModalBody, ModalFooter, ModalHeader, ModalTitle } from "@/components/ro-ru/modal";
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
  const [selection, setSelection] = useState<FilterSelection>(filters);
  const dropdowns: MobileDropdown[] = [
    { id: "imageType", label: "Type", options: imageTypes, defaultValue: imageType },
    { id: "sortCriteria", label: "Sort by", options: sortOptions, defaultValue: sortCriteria },
  ];

  const apply = () => {
    const { imageType, sortCriteria, ...chosen } = selection;
    setFilters(chosen);
    if (sortCriteria) setSortCriteria(sortCriteria);
    if (imageType) setImageType(imageType);
    onClose();
  };
  const clear = () => {
    setFilters(noFilters);
    onClose();
  };

  return (
    <Modal width={500}>
      <ModalHeader>
        <ModalTitle>Filter imagery</ModalTitle>
        <CloseX onClick={onClose} />
      </ModalHeader>
      <ModalBody>
        <BasicFieldFilters
          fields={fields}
          mobileOnlyDropdowns={dropdowns}
          selection={selection}
          setSelection={setSelection}
          years={years}
        />
      </ModalBody>
      <ModalFooter>
        <FilterActionButtonGroup
          apply={{ action: apply }}
          cancel={{ action: onClose }}
          reset={{ action: clear }}
        />
      </ModalFooter>
    </Modal>
  );
};
