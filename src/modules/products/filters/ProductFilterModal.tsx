import { cloneDeep } from "lodash-es";
import { useState } from "react";
import type { ProductType } from "@/collection/graphql/generated";
import { DatePicker } from "@/components/ra-di";
import { Button } from "@/components/ro-ru/button";
import { Checkbox, Select, TagSelectGroup } from "@/components/ro-ru/choice";
import { Spacing } from "@/components/ro-ru/constants";
import { ClearAllFormGroup, FormGroup } from "@/components/ro-ru/form";
import { CloseX } from "@/components/ro-ru/icon";
import {
  Modal,
  ModalActionButtonGroup,
  ModalBody,
  ModalFooter,
  ModalHeader,
  ModalTitle,
} from "@/components/ro-ru/modal";
import { Cluster } from "@/components/ro-ru/page";
import { Chooser } from "@/components/ro-ru/picker";
import { useViewType } from "@/hooks/useViewType";
import { type ProductFilters, sortOptions } from "./productFilters";
import { useVendorOptions } from "./useVendorOptions";

interface NamedRecord {
  id: number;
  name: string;
}

interface ProductFilterModalProps {
  filters: ProductFilters;
  /** In the order in which they are offered. */
  commodities: readonly NamedRecord[];
  /** Those that are listed now. */
  purchaseSummaries: readonly { product: NamedRecord }[];
  onChange: (filters: ProductFilters) => void;
  onClear: () => void;
  onClose: () => void;
}

const productTypes: { label: string; value: ProductType }[] = [
  { label: "Chemical", value: "CHEMICAL" },
  { label: "Fertilizer", value: "FERTILIZER" },
  { label: "Seed", value: "SEED" },
  { label: "Water", value: "WATER" },
];

const dateWidth = { flex: "1 1 10rem" };

/** All filters of the list. It hears of them when they are applied. */
export const ProductFilterModal = ({
  commodities,
  filters,
  onChange,
  onClear,
  onClose,
  purchaseSummaries,
}: ProductFilterModalProps) => {
  const [copy, setCopy] = useState(() => cloneDeep(filters));
  const vendors = useVendorOptions();
  const isPhone = useViewType() === "mobile";
  const change = (changes: Partial<ProductFilters>) =>
    setCopy((current) => ({ ...current, ...changes }));

  return (
    <Modal>
      <ModalHeader>
        <ModalTitle>Filters</ModalTitle>
        <CloseX onClick={onClose} />
      </ModalHeader>
      <ModalBody>
        {isPhone && (
          <FormGroup label="Sort by">
            <Select
              block
              onChange={({ target }) => change({ sortCriteria: target.value })}
              options={sortOptions}
              value={copy.sortCriteria}
            />
          </FormGroup>
        )}
        <TagSelectGroup
          id="productTypes"
          isMulti
          label="Product type"
          onChange={(types) => change({ productTypes: types })}
          options={productTypes}
          showBulkSelect
          value={copy.productTypes}
        />
        <ClearAllFormGroup label="Product name" onClear={() => change({ product: null })}>
          <Chooser<NamedRecord>
            getOptionLabel={({ name }) => name}
            getOptionValue={({ id }) => String(id)}
            onChange={(product) => change({ product })}
            options={purchaseSummaries.map(({ product }) => product)}
            placeholder=""
            value={copy.product}
          />
        </ClearAllFormGroup>
        <ClearAllFormGroup label="Vendor" onClear={() => change({ vendor: null })}>
          <Chooser<{ label: string; value: string }>
            isDisabled={!vendors.length}
            onChange={(vendor) => change({ vendor: vendor?.value ?? null })}
            options={vendors}
            placeholder=""
            value={vendors.find(({ value }) => value === copy.vendor) ?? null}
          />
        </ClearAllFormGroup>
        <TagSelectGroup
          id="commodities"
          isMulti
          label="Crops"
          onChange={(ids) => change({ commodities: ids })}
          options={commodities.map(({ id, name }) => ({ label: name, value: id }))}
          showBulkSelect
          value={copy.commodities}
        />
        <Cluster align="start" space={Spacing.regular} style={{ flexWrap: "wrap" }}>
          <ClearAllFormGroup
            label="Start date"
            onClear={() => change({ startDate: null })}
            style={dateWidth}
          >
            <DatePicker
              display="block"
              onChange={(startDate) => change({ startDate: startDate ?? null })}
              value={copy.startDate}
            />
          </ClearAllFormGroup>
          <ClearAllFormGroup
            label="End date"
            onClear={() => change({ endDate: null })}
            style={dateWidth}
          >
            <DatePicker
              display="block"
              onChange={(endDate) => change({ endDate: endDate ?? null })}
              value={copy.endDate}
            />
          </ClearAllFormGroup>
        </Cluster>
        <Checkbox
          checked={copy.restrictedUse}
          label="Show only restricted use"
          onChange={({ target }) => change({ restrictedUse: target.checked })}
        />
      </ModalBody>
      <ModalFooter>
        <ModalActionButtonGroup>
          <Button color="primary" onClick={() => onChange(copy)}>
            Apply
          </Button>
          <Button onClick={onClose}>Cancel</Button>
          <Button color="danger" link onClick={onClear}>
            Clear filters
          </Button>
        </ModalActionButtonGroup>
      </ModalFooter>
    </Modal>
  );
};
