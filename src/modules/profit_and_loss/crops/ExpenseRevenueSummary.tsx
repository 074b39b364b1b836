/*
 * Draws the card for expenses or revenue that belong to no crop, with one row per account and a
 * link to the full records. The account type picks the wording, colour and address, so one
 * component serves both kinds. If there are no accounts, users who may write get a row that opens
 * the logging window.
 */
import { useState } from "react";
import type { OtherExpenseOrRevenueFragment } from "@/collection/graphql/generated";
import { Button } from "@/components/ro-ru/button";
import { loadModal } from "@/components/ro-ru/modal";
import { usePermissions } from "@/hooks";
import { useViewType } from "@/hooks/useViewType";
import { dollarFormat } from "@/lib/marketing-format";
import { getFinanceNotation } from "../table/money";
import { SummaryTable } from "../table/SummaryTable";
import { SummaryCard } from "./SummaryCard";

interface ExpenseRevenueSummaryProps {
  data: OtherExpenseOrRevenueFragment;
  /**
   * Passed on as it is; when undefined, the card starts unfolded.
   */
  showDetails?: boolean;
}

/**
 * Loaded on demand, since the window is needed only after someone chooses to log an entry.
 */
const LogExpenseRevenueModal = loadModal(
  async () => (await import("@/components/finance/log")).LogExpenseRevenueModal,
);

/**
 * Keyed by account type, so a new type would need an entry here before its card could be drawn.
 */
const texts = {
  EXPENSE: {
    address: "#other_expenses",
    caption: "Cost",
    color: "dark-purple",
    heading: "total cost",
    subject: "expenses",
    title: "Expense summary",
  },
  REVENUE: {
    address: "#other_revenue",
    caption: "Revenue",
    color: "blue",
    heading: "total revenue",
    subject: "revenue",
    title: "Revenue summary",
  },
};

/** The card of what the whole farm has spent or earned, account by account. */
export const ExpenseRevenueSummary = ({ data, showDetails }: ExpenseRevenueSummaryProps) => {
  const { accounts, accountType, amountTotal, cropYear, name } = data;
  const { address, caption, color, heading, subject, title } = texts[accountType];
  const [isLogging, setLogging] = useState(false);
  const isPhone = useViewType() === "mobile";
  const { canWrite } = usePermissions();
  // The account's amount is renamed to keep it apart from the card's own amountTotal above.
  const rows = accounts.map(({ account, amountTotal: amount }) => ({
    id: account.id,
    label: account.name,
    values: [dollarFormat(amount)],
  }));
  // Stands in the table as if it were an account. Its single null fills the one value column.
  const invitation = {
    id: "none",
    label: (
      <>
        <Button color="primary" lightWeight link onClick={() => setLogging(true)}>
          Log other {subject}
        </Button>
        {` to see a summary of your non-crop ${subject} for the year`}
      </>
    ),
    values: [null],
  };
  // Without write permission an empty list stays empty, as the invitation would offer something
  // the user may not do. The window is mounted only while logging, so closing it discards its
  // state and the next opening starts afresh.
  return (
    <>
      <SummaryCard
        color={color}
        metrics={[{ caption, figure: getFinanceNotation(amountTotal) }]}
        name={name}
        showDetails={showDetails}
        subtext={cropYear}
      >
        <SummaryTable
          action={
            <Button color="primary" href={address} lightWeight link>
              {isPhone ? `Other ${subject}` : `View other ${subject}`}
            </Button>
          }
          data={rows.length || !canWrite("profit_and_loss") ? rows : [invitation]}
          header={{ label: "Account", values: [heading] }}
          title={title}
        />
      </SummaryCard>
      {isLogging && (
        <LogExpenseRevenueModal
          accountType={accountType}
          cropYear={cropYear}
          onClose={() => setLogging(false)}
        />
      )}
    </>
  );
};
