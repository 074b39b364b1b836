/*
 * Chooses the columns for options contracts, between the leading ones and the expiration that
 * futures have too. Strike price and fees are always there; the rest depends on the status.
 * ContractsTable removes the entries that come out as false and draws what is left.
 */
import { editOptionsContract } from "@/collection/graphql/contracts";
import type {
  ContractListSummaryFragment,
  ContractStatus,
  OptionsContractFragment,
} from "@/collection/graphql/generated";
import { ContractsTable } from "./ContractsTable";
import { dollars, expirationColumn, getLeadingColumns } from "./contractColumns";

interface OptionsContractsTableProps {
  contracts: readonly OptionsContractFragment[];
  onEdit: (contract: OptionsContractFragment) => void;
  /** Of all listed contracts. */
  status: ContractStatus;
  /**
   * Gives the total quantity to the leading columns and the total gain or loss to the open list.
   */
  summary: ContractListSummaryFragment;
}

export const OptionsContractsTable = ({
  contracts,
  onEdit,
  status,
  summary,
}: OptionsContractsTableProps) => {
  // Anything but "OPEN" gets the closed columns, so a further status would fall in with those.
  const isOpen = status === "OPEN";
  return (
    <ContractsTable
      columns={[
        ...getLeadingColumns(editOptionsContract, summary),
        {
          heading: "Strike price",
          draw: ({ strikePrice }) => dollars(strikePrice),
          sortBy: "strikePrice",
          type: "number",
        },
        {
          heading: "Fees",
          draw: ({ premium }) => dollars(premium),
          sortBy: "premium",
          type: "number",
        },
        isOpen && {
          heading: "Last Price",
          // Only open contracts show a current market premium.
          draw: ({ currentMarketPremium }) => dollars(currentMarketPremium),
          sortBy: "currentMarketPremium",
          type: "number",
        },
        isOpen && {
          heading: "Gain/Loss",
          // The total below comes from the summary, so it isn't affected by what is filtered out
          // of the rows.
          draw: ({ mtm }) => dollars(mtm),
          sortBy: "mtm",
          total: dollars(summary.totalGainLoss),
          type: "number",
        },
        !isOpen && {
          heading: "Revenue Impact",
          // Takes the place of both open columns in the closed list, and has no total.
          draw: ({ revenueImpact }) => dollars(revenueImpact),
          sortBy: "revenueImpact",
          type: "number",
        },
        expirationColumn,
      ]}
      contracts={contracts}
      onEdit={onEdit}
    />
  );
};
