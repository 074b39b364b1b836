/*
 * Connects the product filters to the shared Filters bar. Search and order have props of their own
 * and are left out of the filters prop. Each change is reported as a partial object that holds
 * just the changed field.
 */
import { omit } from "lodash-es";
import { Filters } from "@/components/ro-ru/filter-bar";
import { type ProductFilters, sortOptions } from "./productFilters";

interface ProductFilterBarProps {
  filters: ProductFilters;
  /**
   * The receiver has to merge the changes into the present filters, as the other fields are
   * missing from them.
   */
  onChange: (changes: Partial<ProductFilters>) => void;
  onFilterButtonClick: () => void;
}

/** Search, filters and order of the year's inputs. */
export const ProductFilterBar = ({
  filters,
  onChange,
  onFilterButtonClick,
}: ProductFilterBarProps) => (
  <Filters
    filters={omit(filters, ["search", "sortCriteria"])}
    search={filters.search}
    setSearch={(search) => onChange({ search })}
    setShowFilterModal={onFilterButtonClick}
    setSortCriteria={(sortCriteria) => onChange({ sortCriteria })}
    sortCriteria={filters.sortCriteria}
    sortOptions={sortOptions}
  />
);
