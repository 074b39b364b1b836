import type { Records } from "../../records.ts";
import type { LeaseRecord, LeaseTerm, LeaseValues } from "../agreements/agreementRecords.ts";
import type { Expense } from "./book.ts";

const inputs: readonly Expense[] = ["seed", "fertilizer", "chemical", "water"];

/** What a landlord may take a share of. */
const sharedExpenses: Record<string, readonly Expense[]> = {
  ALL: [...inputs, "operational_costs"],
  FERTILIZER: ["fertilizer"],
  INPUTS: inputs,
};

const isShared = ({ expenseCategory }: LeaseTerm, expense: Expense) =>
  sharedExpenses[expenseCategory ?? ""]?.includes(expense) ?? false;

/** The leases of a crop year, and what they leave to the farm. */
export const readLeases = (year: number, records: Records) => {
  const leases = records
    .list<LeaseValues>("LeaseAgreement")
    .filter(({ endYear, startYear }) => startYear <= year && year <= endYear);
  const ofField = new Map<number, LeaseRecord[]>();
  for (const lease of leases) {
    for (const field of lease.fields) ofField.set(field, [...(ofField.get(field) ?? []), lease]);
  }

  /** Of two leases on one field, each takes its share of what the other leaves. */
  const shareOf = (field: number, readShare: (term: LeaseTerm) => number | null | undefined) =>
    (ofField.get(field) ?? [])
      .flatMap(({ terms }) => terms)
      .reduce((share, term) => (share * (readShare(term) ?? 100)) / 100, 1);

  return {
    leases,
    /** From 0 to 1. */
    shareOfCrop: (field: number) =>
      shareOf(field, (term) =>
        term.termType === "CROP_SHARE" ? term.tenantRevenueAllocation : null,
      ),
    shareOfCost: (field: number, expense: Expense) =>
      shareOf(field, (term) =>
        term.termType === "EXPENSE_SHARE" && isShared(term, expense)
          ? term.tenantCostAllocation
          : null,
      ),
  };
};

export type Leases = ReturnType<typeof readLeases>;
