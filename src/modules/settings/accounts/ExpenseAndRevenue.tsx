/*
 * Shows the farm's expense and revenue accounts, provided that the access gate lets the user
 * through. Both lists report to one state, which says whether the modal is open and for what.
 * Closing the modal clears that state and so unmounts it.
 */
import { useState } from "react";
import type { AccountFragment, FinancialAccountType } from "@/collection/graphql/generated";
import { useFinancialAccounts } from "@/collection/graphql/profit_and_loss";
import { AccessGate } from "@/components/access";
import { ReadingView } from "@/components/ro-ru/feedback";
import { loadModal } from "@/components/ro-ru/modal";
import { ExpenseAndRevenueList } from "./ExpenseAndRevenueList";

/**
 * The dynamic import lets the modal's module load apart from this one.
 */
const FinancialAccountAddEditModal = loadModal(
  async () => (await import("./FinancialAccountAddEditModal")).FinancialAccountAddEditModal,
);

/**
 * The order here is the order of the lists on the page. `as const` keeps the exact strings, which
 * also serve as keys into the accounts that were read.
 */
const accountTypes = ["EXPENSE", "REVENUE"] as const;

/**
 * A component of its own, so that its hooks, the reading of the accounts among them, run only when
 * the gate draws its children.
 */
const Accounts = () => {
  // Undefined means closed. With only a type the modal creates an account of that type; with an
  // account as well it edits that one.
  const [opened, setOpened] = useState<{
    account?: AccountFragment;
    accountType: FinancialAccountType;
  }>();
  return (
    <ReadingView of={useFinancialAccounts()} subject="Your accounts">
      {(accounts) => (
        <>
          {accountTypes.map((accountType) => (
            <ExpenseAndRevenueList
              key={accountType}
              {...accounts[accountType]}
              accountType={accountType}
              onCreate={() => setOpened({ accountType })}
              onEdit={(account) => setOpened({ account, accountType })}
            />
          ))}
          {opened && (
            <FinancialAccountAddEditModal {...opened} onClose={() => setOpened(undefined)} />
          )}
        </>
      )}
    </ReadingView>
  );
};

/** The farm's own accounts for what its other records don't tell. */
export const ExpenseAndRevenue = () => (
  <AccessGate permissionName="profit_and_loss">
    <Accounts />
  </AccessGate>
);
