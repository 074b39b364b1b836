/** Products and commodities say "COUNT" where units say "SEED_COUNT". */
export const isOfType = (unit: { type: string }, type?: string | null): boolean =>
  unit.type === (type === "COUNT" ? "SEED_COUNT" : type);
