import type { FinancialAccountType } from "@/collection/graphql/generated";
import type { Records } from "../../records.ts";
import type { AccountValues, EntryValues } from "../ledger.ts";
import { toCents } from "./cents.ts";
import { bookOnCrops, type CropGroup } from "./cropGroups.ts";

/** Books an entry on the crops that it names. False when there are none, or they have gone since. */
const bookOnBearers = (
  groups: readonly CropGroup[],
  { allocateCommodityCrops: plans, allocateFieldCrops: fieldCrops, amount }: EntryValues,
  category: "other_expenses" | "other_revenue",
) => {
  const isNamed = ({ plan }: Pick<CropGroup, "plan">) => plan && plans.includes(plan.id);
  const crops = groups
    .flatMap((group) => group.crops)
    .filter((crop) => isNamed(crop) || fieldCrops.includes(crop.stored.id));
  const bearer = groups.find(isNamed);
  if (crops.length) bookOnCrops(crops, category, toCents(amount));
  else if (bearer) bearer.book[category] += toCents(amount);
  return crops.length > 0 || bearer !== undefined;
};

/** What is left to the whole farm: cents by account, of each account that has entries. */
export type Overhead = Record<FinancialAccountType, Map<number, number>>;

/** Books what the ledger holds of the year. */
export const bookLedger = (groups: readonly CropGroup[], cropYear: number, records: Records) => {
  const overhead: Overhead = { EXPENSE: new Map(), REVENUE: new Map() };
  for (const entry of records.list<EntryValues>("FinancialAccountTransaction", { cropYear })) {
    const { accountType, id } = records.demand<AccountValues>("FinancialAccount", entry.account);
    const category = accountType === "EXPENSE" ? "other_expenses" : "other_revenue";
    const accounts = overhead[accountType];
    const left = bookOnBearers(groups, entry, category) ? 0 : toCents(entry.amount);
    accounts.set(id, (accounts.get(id) ?? 0) + left);
  }
  return overhead;
};
