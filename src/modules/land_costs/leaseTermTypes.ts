import type { AgreementLeaseTermType } from "@/collection/graphql/generated";

/** The kinds of lease terms, in the order in which they are offered. */
export const leaseTermTypes: { label: string; value: AgreementLeaseTermType }[] = [
  { label: "Base rent", value: "BASE_RENT" },
  { label: "Crop share", value: "CROP_SHARE" },
  { label: "Yield adjustment", value: "YIELD_ADJUSTMENT" },
  { label: "Expense share", value: "EXPENSE_SHARE" },
];
