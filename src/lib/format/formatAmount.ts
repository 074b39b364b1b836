const wholeNumbers = new Intl.NumberFormat("en-US", { maximumFractionDigits: 0 });

/** Writes a quantity of grain as a whole number: 1234.5 is "1,235", and nothing is "--". */
export const formatAmount = (amount?: number | null): string => {
  if (!amount) return "--";
  // What rounds to nothing from below has no sign.
  return wholeNumbers.format(Math.round(amount) || 0);
};
