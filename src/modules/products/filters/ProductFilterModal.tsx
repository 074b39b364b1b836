/*
 * Draws the window in which the filters of the product list are edited. ListFilterModal hands its
 * children a copy of the filters and a change function, and each control reads its value from the
 * copy and reports just its own field. The options come from three places: constants, the props,
 * and a query for the vendors. Clearing a single picker sets its field to null, while the tag
 * groups hold lists.
 */
import type { ProductType } from "@/collection/graphql/generated";
import { Checkbox } from "@/components/ro-ru/choice";
import {
  FilterDates,
  FilterOrder,
  FilterTags,
  type FilterWindow,
  ListFilterModal,
} from "@/components/ro-ru/filter-bar";
import { ClearAllFormGroup } from "@/components/ro-ru/form";
import { Chooser } from "@/components/ro-ru/picker";
import { type ProductFilters, sortOptions } from "./productFilters";
import { useVendorOptions } from "./useVendorOptions";

/**
 * The part that products and commodities have in common. The product filter keeps this whole
 * record, so its name is at hand even when the product isn't among the options.
 */
interface NamedRecord {
  id: number;
  name: string;
}

interface ProductFilterModalProps extends FilterWindow<ProductFilters> {
  /** Stand in the order in which they are offered. */
  commodities: readonly NamedRecord[];
  /** Those that are listed now. */
  purchaseSummaries: readonly { product: NamedRecord }[];
}

/**
 * The compiler checks that each value is a ProductType, but not that all of them are here. A new
 * type has to be added by hand.
 */
const productTypes: { label: string; value: ProductType }[] = [
  { label: "Chemical", value: "CHEMICAL" },
  { label: "Fertilizer", value: "FERTILIZER" },
  { label: "Seed", value: "SEED" },
  { label: "Water", value: "WATER" },
];

/** All filters of the list. It hears of them when they are applied. */
export const ProductFilterModal = ({
  commodities,
  purchaseSummaries,
  ...window
}: ProductFilterModalProps) => {
  // Empty until the query has answered, and also when no purchase names a vendor. The vendor
  // picker is disabled meanwhile.
  const vendors = useVendorOptions();

  // The copy keeps a vendor as a plain name, while the picker wants an option object, so the name
  // is looked up among the options. If it isn't found, the picker looks empty although copy.vendor
  // is still set. Crops are kept as ids, and their names serve just as labels.
  return (
    <ListFilterModal {...window} applyText="Apply" clearText="Clear filters" title="Filters">
      {(copy, change) => (
        <>
          <FilterOrder
            onChange={(sortCriteria) => change({ sortCriteria })}
            options={sortOptions}
            value={copy.sortCriteria}
          />
          <FilterTags
            id="productTypes"
            label="Product type"
            onChange={(types) => change({ productTypes: types })}
            options={productTypes}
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
          <FilterTags
            id="commodities"
            label="Crops"
            onChange={(ids) => change({ commodities: ids })}
            options={commodities.map(({ id, name }) => ({ label: name, value: id }))}
            value={copy.commodities}
          />
          <FilterDates dates={copy} onChange={change} />
          <Checkbox
            checked={copy.restrictedUse}
            label="Show only restricted use"
            onChange={({ target }) => change({ restrictedUse: target.checked })}
          />
        </>
      )}
    </ListFilterModal>
  );
};
