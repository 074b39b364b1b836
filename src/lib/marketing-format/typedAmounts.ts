/**
 * Tests for what is typed into a box for an amount. They also take every beginning of a number, as
 * "-" or "12.", so that typing is never stopped halfway.
 */
const fits = (pattern: RegExp) => (value: unknown) => pattern.test(String(value));

export const isNumber = fits(/^[+-]?\d*(\.\d{0,2})?$/);
export const isInteger = fits(/^[+-]?\d*$/);
/** Allows no sign. */
export const isPositive = fits(/^\d*(\.\d{0,2})?$/);

/** Whether there is anything: any number, or a text, a list or a record that isn't empty. */
export const exists = (value: unknown): boolean => {
  if (typeof value === "number") return true;
  if (typeof value === "string") return value.length > 0;
  return typeof value === "object" && value !== null && Object.keys(value).length > 0;
};
