/*
 * Builds the sub-route that displays the ledger page and picks its props by the prefix.
 */
import { AppInstance as App } from "@/layout/display";
import { SubRoute } from "@/lib/sub-route";
import { LedgerPage } from "./LedgerPage";

const expenses = { accountType: "EXPENSE", screenName: "Other Expenses" } as const;
/**
 * Chosen for exactly "other_revenue"; with any other prefix the page shows expenses.
 */
const revenue = { accountType: "REVENUE", screenName: "Other Revenue" } as const;

/** The screen below "#other_expenses", and its twin below "#other_revenue". */
export const init = (prefix: string) =>
  new SubRoute(
    prefix,
    { "": () => App.display(LedgerPage, prefix === "other_revenue" ? revenue : expenses) },
    { createTrailingSlashRoutes: true },
  );
