import type {
  FinancialAccountType,
  ProfitAndLossCropFragment,
} from "@/collection/graphql/generated";
import { TagSelectGroup } from "@/components/ro-ru/choice";
import { ListFilterModal } from "@/components/ro-ru/filter-bar";
import { ClearAllFormGroup } from "@/components/ro-ru/form";
import { Chooser } from "@/components/ro-ru/picker";
import {
  type Filters,
  getCommodityOptions,
  getFieldGroupOptions,
  getFieldOptions,
} from "./filterItems";

interface CropFilterModalProps {
  /** All crops of the year, whatever is shown of them. */
  commodityCrops: readonly ProfitAndLossCropFragment[];
  filters: Filters;
  onClose: () => void;
  onFilter: (changes: Partial<Filters>) => void;
  onReset: () => void;
}

const overheadOptions: { label: string; value: FinancialAccountType }[] = [
  { label: "Expense", value: "EXPENSE" },
  { label: "Revenue", value: "REVENUE" },
];

/** Chooses which cards the page shows. */
export const CropFilterModal = ({
  commodityCrops,
  onFilter,
  onReset,
  ...modal
}: CropFilterModalProps) => {
  const fieldOptions = getFieldOptions(commodityCrops);
  return (
    <ListFilterModal {...modal} onApply={onFilter} onClear={onReset} title="Filter Profit & Loss">
      {(filters, choose) => (
        <>
          <TagSelectGroup
            id="commodities"
            isMulti
            label="Commodity"
            onChange={(commodities) => choose({ commodities })}
            options={getCommodityOptions(commodityCrops)}
            showBulkSelect
            value={filters.commodities}
          />
          <TagSelectGroup
            id="overhead"
            isMulti
            label="Overhead"
            onChange={(overhead) => choose({ overhead })}
            options={overheadOptions}
            showBulkSelect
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
          <TagSelectGroup
            id="fieldGroups"
            isMulti
            label="Field group"
            onChange={(fieldGroups) => choose({ fieldGroups })}
            options={getFieldGroupOptions(fieldOptions)}
            showBulkSelect
            value={filters.fieldGroups}
          />
        </>
      )}
    </ListFilterModal>
  );
};
