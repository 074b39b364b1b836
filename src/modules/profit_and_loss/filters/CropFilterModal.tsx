/*
 * Offers the choices that narrow the cards: commodities, overhead, fields and field groups. The
 * options come from all crops of the year rather than the filtered ones, so a choice made here
 * doesn't shrink the lists. ListFilterModal hands over the current filters and a choose function,
 * and each control passes choose just the key it changes. What the combinations mean is decided in
 * getFilteredItems.
 */
import type {
  FinancialAccountType,
  ProfitAndLossCropFragment,
} from "@/collection/graphql/generated";
import { FilterTags, type FilterWindow, ListFilterModal } from "@/components/ro-ru/filter-bar";
import { ClearAllFormGroup } from "@/components/ro-ru/form";
import { Chooser } from "@/components/ro-ru/picker";
import {
  type Filters,
  getCommodityOptions,
  getFieldGroupOptions,
  getFieldOptions,
} from "./filterItems";

interface CropFilterModalProps extends FilterWindow<Filters> {
  /** All crops of the year, whatever is shown of them. */
  commodityCrops: readonly ProfitAndLossCropFragment[];
}

/**
 * The values are compared with a card's accountType, so they must be the account types themselves.
 */
const overheadOptions: { label: string; value: FinancialAccountType }[] = [
  { label: "Expense", value: "EXPENSE" },
  { label: "Revenue", value: "REVENUE" },
];

/** Chooses which cards the page shows. */
export const CropFilterModal = ({ commodityCrops, ...window }: CropFilterModalProps) => {
  // Holds each field once, even if several crops grew on it. The field groups below are derived
  // from the same list, so a group appears when one of its fields has a crop this year.
  const fieldOptions = getFieldOptions(commodityCrops);
  return (
    <ListFilterModal {...window} title="Filter Profit & Loss">
      {(filters, choose) => (
        <>
          <FilterTags
            id="commodities"
            label="Commodity"
            onChange={(commodities) => choose({ commodities })}
            options={getCommodityOptions(commodityCrops)}
            value={filters.commodities}
          />
          <FilterTags
            id="overhead"
            label="Overhead"
            onChange={(overhead) => choose({ overhead })}
            options={overheadOptions}
            value={filters.overhead}
          />
          <ClearAllFormGroup label="Fields" onClear={() => choose({ fields: [] })}>
            <Chooser
              getOptionLabel={({ name }) => name}
              getOptionValue={({ id }) => String(id)}
              isClearable
              isMulti
              onChange={(fields) => choose({ fields: [...fields] })}
              options={fieldOptions}
              placeholder="Type to search..."
              value={filters.fields}
            />
          </ClearAllFormGroup>
          <FilterTags
            id="fieldGroups"
            label="Field group"
            onChange={(fieldGroups) => choose({ fieldGroups })}
            options={getFieldGroupOptions(fieldOptions)}
            value={filters.fieldGroups}
          />
        </>
      )}
    </ListFilterModal>
  );
};
