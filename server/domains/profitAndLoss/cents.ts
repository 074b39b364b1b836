import { roundDecimal } from "@/lib/decimal";

/** Money is added up in whole cents, so that each sum agrees with its parts. */
export const toCents = (dollars: number) => Math.round(roundDecimal(dollars, 2) * 100);

/** Shares cents out by weight. Nothing is lost by rounding. */
export const shareOut = (cents: number, weights: readonly number[]) => {
  const total = weights.reduce((sum, weight) => sum + weight, 0);
  // Without any weight all get the same.
  const weightOf = (weight: number) => (total ? weight / total : 1 / weights.length);
  let reached = 0;
  let given = 0;
  return weights.map((weight) => {
    reached += weightOf(weight);
    const share = Math.round(cents * reached) - given;
    given += share;
    return share;
  });
};
