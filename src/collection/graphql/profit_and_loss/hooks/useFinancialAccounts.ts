/*
 * Turns the flat list of accounts into groups by kind, each split into active and archived. The
 * state of the reading is passed on as it is; only `data` is replaced, and it stays empty until
 * the list is there.
 */
import { partition, sortBy } from "lodash-es";
import { useMemo } from "react";
import type { AccountFragment, FinancialAccountType } from "@/collection/graphql/generated";
import { type Reading, useReading } from "../../useReading";
import { GET_FINANCIAL_ACCOUNTS } from "../queries/getFinancialAccounts";

interface AccountGroup {
  active: AccountFragment[];
  archived: AccountFragment[];
}

export type GroupedAccounts = Record<FinancialAccountType, AccountGroup>;

const groupAccounts = (accounts: readonly AccountFragment[]): GroupedAccounts => {
  const listKind = (kind: FinancialAccountType): AccountGroup => {
    const ofKind = sortBy(accounts, "name").filter(({ accountType }) => accountType === kind);
    // `partition` puts the matches first, hence archived before active, and keeps the order by
    // name.
    const [archived, active] = partition(ofKind, "isArchived");
    return { active, archived };
  };
  return { EXPENSE: listKind("EXPENSE"), REVENUE: listKind("REVENUE") };
};

/** The farm's own accounts by their kind, each list by name. */
export const useFinancialAccounts = (): Reading<GroupedAccounts> => {
  const { data, ...reading } = useReading(GET_FINANCIAL_ACCOUNTS);
  const accounts = data?.accountList;
  // Groups anew only when the list itself changes, so other renders get the same object.
  const grouped = useMemo(() => accounts && groupAccounts(accounts), [accounts]);
  return { ...reading, data: grouped };
};
