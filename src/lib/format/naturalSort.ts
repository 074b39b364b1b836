const collator = new Intl.Collator(undefined, { numeric: true, sensitivity: "base" });

const toText = (value: unknown) => (value === null || value === undefined ? "" : String(value));

/** Compares as people do: "Bin 9" before "Bin 11", and "a" beside "A". Missing values come first. */
export const naturalSort = (first: unknown, second: unknown): number =>
  collator.compare(toText(first), toText(second));
