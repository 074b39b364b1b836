import { useState } from "react";
import type {
  FinancialAccountType,
  ProfitAndLossCropFragment,
} from "@/collection/graphql/generated";
import { TagSelectGroup } from "@/components/ro-ru/choice";
import { FilterActionButtonGroup } from "@/components/ro-ru/filter-bar";
import { ClearAllFormGroup } from "@/components/ro-ru/form";
import { CloseX } from "@/components/ro-ru/icon";
import { Modal, ModalBody, ModalFooter, ModalHeader, ModalTitle } from "@/components/ro-ru/modal";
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
  onFilter: (filters: Filters) => void;
  onReset: () => void;
}

const overheadOptions: { label: string; value: FinancialAccountType }[] = [
  { label: "Expense", value: "EXPENSE" },
  { label: "Revenue", value: "REVENUE" },
];

/** Chooses which cards the page shows. It hears of them when they are applied. */
export const CropFilterModal = ({
  commodityCrops,
  filters,
  onClose,
  onFilter,
  onReset,
}: CropFilterModalProps) => {
  const [copy, setCopy] = useState(filters);
  const change = (changes: Partial<Filters>) => setCopy({ ...copy, ...changes });
  const fieldOptions = getFieldOptions(commodityCrops);

  return (
    <Modal>
      <ModalHeader>
        <ModalTitle>Filter Profit & Loss</ModalTitle>
        <CloseX onClick={onClose} />
      </ModalHeader>
      <ModalBody>
        <TagSelectGroup
          id="commodities"
          isMulti
          label="Commodity"
          onChange={(commodities) => change({ commodities })}
          options={getCommodityOptions(commodityCrops)}
          showBulkSelect
          value={copy.commodities}
        />
        <TagSelectGroup
          id="overhead"
          isMulti
          label="Overhead"
          onChange={(overhead) => change({ overhead })}
          options={overheadOptions}
          showBulkSelect
          value={copy.overhead}
        />
        <ClearAllFormGroup label="Fields" onClear={() => change({ fields: [] })}>
          <Chooser
            getOptionLabel={({ name }) => name}
            getOptionValue={({ id }) => String(id)}
            isClearable
            isMulti
            onChange={(fields) => change({ fields: [...fields] })}
            options={fieldOptions}
            placeholder="Type to search..."
            value={copy.fields}
          />
        </ClearAllFormGroup>
        <TagSelectGroup
          id="fieldGroups"
          isMulti
          label="Field group"
          onChange={(fieldGroups) => change({ fieldGroups })}
          options={getFieldGroupOptions(fieldOptions)}
          showBulkSelect
          value={copy.fieldGroups}
        />
      </ModalBody>
      <ModalFooter>
        <FilterActionButtonGroup
          apply={{ action: () => onFilter(copy) }}
          cancel={{ action: onClose }}
          reset={{ action: onReset }}
        />
      </ModalFooter>
    </Modal>
  );
};
