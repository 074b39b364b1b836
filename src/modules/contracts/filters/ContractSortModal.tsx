/*
 * Lets the user pick one order for the contract list from a fixed set. SortModal is given labels
 * and a position, while the context works with a column and a direction, so this code translates
 * between the two through the orders array in both directions.
 */
import { SortModal } from "@/components/ro-ru/table";
import { useContractsIndexPage } from "../list-state/ContractsIndexContext";
import { CONTRACTS_SORT_COLUMNS } from "../list-state/contractsQuery";

const { buyer, commodity, delivery } = CONTRACTS_SORT_COLUMNS;

/**
 * The position in this array is the link between label and order, so labels and lookups must both
 * come from it.
 */
const orders = [
  { column: buyer, direction: "asc", label: "Buyer (A to Z)" },
  { column: buyer, direction: "desc", label: "Buyer (Z to A)" },
  { column: commodity, direction: "asc", label: "Commodity (A to Z)" },
  { column: commodity, direction: "desc", label: "Commodity (Z to A)" },
  { column: delivery, direction: "desc", label: "Delivery Date (New to Old)" },
  { column: delivery, direction: "asc", label: "Delivery Date (Old to New)" },
] as const;

/** Orders the whole list, of which only the first pages have been read. */
export const ContractSortModal = ({ onClose }: { onClose: () => void }) => {
  const { clearSort, currentSortColumn, currentSortDirection, setSort, sortIsActive } =
    useContractsIndexPage();
  // A column sorted without a stated direction counts as ascending: buyer alone matches position
  // 0. If nothing matches, findIndex gives -1.
  const direction = currentSortDirection ?? "asc";
  return (
    <SortModal
      current={orders.findIndex(
        (order) => order.column === currentSortColumn && order.direction === direction,
      )}
      isSorted={sortIsActive}
      labels={orders.map(({ label }) => label)}
      onApply={(position) => setSort(orders[position]?.column, orders[position]?.direction)}
      onClear={clearSort}
      onClose={onClose}
    />
  );
};
