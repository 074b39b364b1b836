/*
 * Chooses the columns for futures contracts and leaves the drawing to ContractsTable. The shared
 * leading columns come first and the expiration last, with prices and results between them that
 * depend on whether open or closed contracts are listed.
 */
import { editFuturesContract } from "@/collection/graphql/contracts";
import type {
  ContractListSummaryFragment,
  ContractStatus,
  FuturesContractFragment,
} from "@/collection/graphql/generated";
import { ContractsTable } from "./ContractsTable";
import { dollars, expirationColumn, getLeadingColumns } from "./contractColumns";

interface FuturesContractsTableProps {
  contracts: readonly FuturesContractFragment[];
  onEdit: (contract: FuturesContractFragment) => void;
  /** Of all listed contracts. */
  status: ContractStatus;
  /**
   * Totals are taken from here and not added up from the rows.
   */
  summary: ContractListSummaryFragment;
}

export const FuturesContractsTable = ({
  contracts,
  onEdit,
  status,
  summary,
}: FuturesContractsTableProps) => {
  // One status holds for the whole list, so columns are switched for the table and not per
  // contract. It also keeps the two "Gain/Loss" columns apart, whose equal headings would clash as
  // keys.
  const isOpen = status === "OPEN";
  return (
    <ContractsTable
      columns={[
        ...getLeadingColumns(editFuturesContract, summary),
        {
          heading: "Futures Price",
          // Shown for open and closed contracts alike.
          draw: ({ netPrice }) => dollars(netPrice),
          sortBy: "netPrice",
          type: "number",
        },
        isOpen && {
          heading: "Gain/Loss",
          // An open contract's result is its mtm; this column has no total.
          draw: ({ mtm }) => dollars(mtm),
          sortBy: "mtm",
          type: "number",
        },
        isOpen && {
          heading: "Net revenue",
          draw: ({ revenue }) => dollars(revenue),
          sortBy: "revenue",
          total: dollars(summary.totalRevenue),
          type: "number",
        },
        !isOpen && {
          heading: "Settlement",
          draw: ({ settlementPrice }) => dollars(settlementPrice),
          sortBy: "settlementPrice",
          type: "number",
        },
        !isOpen && {
          heading: "Gain/Loss",
          // A closed contract's result is read from netGain instead of mtm.
          draw: ({ netGain }) => dollars(netGain),
          sortBy: "netGain",
          total: dollars(summary.totalRevenue),
          type: "number",
        },
        expirationColumn,
      ]}
      contracts={contracts}
      onEdit={onEdit}
    />
  );
};
