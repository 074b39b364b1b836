/*
 * Puts the ledger of one account type on a page and opens the form for a new or an existing entry
 * above it. The list and the form get the same crop year. One piece of state decides whether the
 * form is open and for which entry.
 */
import { useState } from "react";
import type { FinancialAccountType, TransactionFragment } from "@/collection/graphql/generated";
import { ProfitAndLossPermissionWrapper } from "@/components/finance";
import { loadModal } from "@/components/ro-ru/modal";
import { useCurrentCropYear } from "@/hooks/cropYear";
import { Ledger } from "./Ledger";
import { ledgerWords } from "./ledgerWords";

interface LedgerPageProps {
  accountType: FinancialAccountType;
  screenName: string;
}

const LogExpenseRevenueModal = loadModal(
  async () => (await import("@/components/finance/log")).LogExpenseRevenueModal,
);

/** What the farm has spent or earned beside its work, inputs, land and grain. */
export const LedgerPage = ({ accountType, screenName }: LedgerPageProps) => {
  const [cropYear] = useCurrentCropYear();
  // Undefined means closed, an empty object a new entry, and an object with an entry means editing
  // that one.
  const [opened, setOpened] = useState<{ entry?: TransactionFragment }>();
  const logNew = {
    // The empty object is truthy, so the form opens, with no entry to fill it. The page button and
    // the ledger's blank slate both use this action.
    action: () => setOpened({}),
    buttonText: `Log ${ledgerWords[accountType].title}`,
  };
  return (
    <ProfitAndLossPermissionWrapper pageButton={logNew} screenName={screenName}>
      <Ledger
        accountType={accountType}
        cropYear={cropYear}
        logNew={logNew}
        onOpen={(entry) => setOpened({ entry })}
      />
      {opened && (
        <LogExpenseRevenueModal
          accountType={accountType}
          cropYear={cropYear}
          entry={opened.entry}
          onClose={() => setOpened(undefined)}
        />
      )}
    </ProfitAndLossPermissionWrapper>
  );
};
