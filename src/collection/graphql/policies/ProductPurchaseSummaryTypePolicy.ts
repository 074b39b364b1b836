/*
 * Computes how much of a purchased product is left, and in which unit.
 */
import type { FieldFunctionOptions, TypePolicy } from "@apollo/client";
import { subtractDecimals } from "@/lib/decimal";

/**
 * A missing applied total counts as 0, a missing purchased one makes the rest unknown: 100 and
 * null give 100, null and 5 give null.
 */
const getRemainingTotal = ({ readField }: FieldFunctionOptions): number | null => {
  const purchased = readField<number>("amountPurchasedTotal") ?? null;
  if (purchased === null) return null;
  return subtractDecimals(Number(purchased), Number(readField("amountAppliedTotal") ?? 0));
};

export const ProductPurchaseSummaryTypePolicy: TypePolicy = {
  fields: {
    amountRemainingTotal: (_, options) => getRemainingTotal(options),
    amountRemainingUnit: (_, { readField }) =>
      readField("amountAppliedUnit") || readField("amountPurchasedUnit") || null,
  },
};
