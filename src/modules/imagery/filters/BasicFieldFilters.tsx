/*
 * Draws the filter controls and reports each change to its parent as a partial selection, holding
 * no choice itself. Crops are queried for the given fields and years and turned into commodity
 * options, while group options come from the fields directly. Groups and commodities wait for the
 * first answer of the query, but irrigation has fixed options and shows at once.
 */
import { useQuery } from "@apollo/client/react";
import { useMemo } from "react";
import { marketingClient } from "@/collection/graphql/clients";
import { getFieldCropCommodities } from "@/collection/graphql/fieldCrops";
import type { FieldLayerFragment } from "@/collection/graphql/generated";
import { irrigationOptions } from "@/components/field/irrigationOptions";
import { Select, type SelectOption } from "@/components/ro-ru/choice";
import { LoadingWrapper } from "@/components/ro-ru/feedback";
import { FilterTags } from "@/components/ro-ru/filter-bar";
import { FormGroup } from "@/components/ro-ru/form";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { getCommodityOptions } from "./getCommodityOptions";
import { getGroupOptions } from "./getGroupOptions";
import type { ImageryFilters } from "./ImageryFilters";

/** The filters, and what a phone's modal chooses beside them. */
export interface FilterSelection extends ImageryFilters {
  /**
   * Missing until the user touches the dropdown, as is the sort criteria below.
   */
  imageType?: string;
  sortCriteria?: string;
}

export interface MobileDropdown {
  /**
   * Doubles as the key under which the choice is stored in the selection, so it must be a key of
   * FilterSelection.
   */
  id: "imageType" | "sortCriteria";
  label: string;
  options: readonly SelectOption[];
  /**
   * Sets the dropdown's first value only. Afterwards the element keeps what the user picked, and a
   * new default does not move it.
   */
  defaultValue: string;
}

interface BasicFieldFiltersProps {
  /** Without fields, the crops of all fields are asked for. */
  fields?: readonly Pick<FieldLayerFragment["field"], "group" | "id">[];
  mobileOnlyDropdowns?: readonly MobileDropdown[];
  selection: FilterSelection;
  /**
   * Takes the changed keys alone. The parent has to merge them with what was chosen before.
   */
  setSelection: (changes: Partial<FilterSelection>) => void;
  /** The crop years in which a commodity counts. */
  years: readonly number[];
}

/**
 * Hides the dropdowns by style from 60.0625rem upwards, just past the 60rem of half a screen. They
 * are still rendered there, merely not seen.
 */
const { narrow } = kitStyleSheet.create({
  // On wider screens the page itself has these choices. A window of half a screen is 60rem wide.
  narrow: { "@media (min-width: 60.0625rem)": { display: "none" } },
});

/** Narrows fields by their groups, their commodities and their irrigation. */
export const BasicFieldFilters = ({
  fields,
  mobileOnlyDropdowns = [],
  selection,
  setSelection,
  years,
}: BasicFieldFiltersProps) => {
  // Without fields the ids are undefined, not an empty list. Both arrays are new on each render,
  // but Apollo compares variables by their content, so this starts no new request.
  const { data, loading } = useQuery(getFieldCropCommodities, {
    client: marketingClient,
    variables: { fields: fields?.map(({ id }) => id), years: [...years] },
  });
  // The selection keeps whole commodity options, while the tags report ids. So the ids are looked
  // up in this list, which also settles the order: picking ids 7 and then 3 gives them as they
  // stand here. An id that is not in the list is dropped.
  const commodityOptions = useMemo(() => getCommodityOptions(data?.fieldCrops), [data]);
  const groupOptions = useMemo(() => getGroupOptions(fields), [fields]);

  // Once there is data, the tags stay in place while the query runs again. The loading sign is for
  // the first time alone.
  return (
    <>
      {mobileOnlyDropdowns.map(({ defaultValue, id, label, options }) => (
        <FormGroup key={id} className={kitStyleSheet.css(narrow)} label={label}>
          <Select
            block
            defaultValue={defaultValue}
            onChange={({ target }) => setSelection({ [id]: target.value })}
            options={options}
          />
        </FormGroup>
      ))}
      {loading && !data ? (
        <LoadingWrapper />
      ) : (
        <>
          <FilterTags
            id="groups"
            label="Field groups"
            onChange={(groups) => setSelection({ groups })}
            options={groupOptions}
            value={selection.groups}
          />
          <FilterTags
            id="commodities"
            label="Commodities"
            onChange={(ids) =>
              setSelection({ commodities: commodityOptions.filter(({ id }) => ids.includes(id)) })
            }
            options={commodityOptions}
            value={selection.commodities}
          />
        </>
      )}
      <FilterTags
        id="irrigation"
        label="Irrigation"
        onChange={(irrigation) => setSelection({ irrigation })}
        options={irrigationOptions}
        value={selection.irrigation}
      />
    </>
  );
};
