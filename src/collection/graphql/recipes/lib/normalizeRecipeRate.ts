const rates = new Map([
  ["per-acre", "PER_ACRE"],
  ["PER_ACRE", "PER_ACRE"],
  ["total", "TOTAL"],
  ["TOTAL", "TOTAL"],
]);

/** The rate's value, given in its present or its older form. */
export const normalizeRecipeRate = (rate: string): string => {
  const known = rates.get(rate);
  if (!known) throw new Error(`Unexpected product recipe rate "${rate}"`);
  return known;
};
