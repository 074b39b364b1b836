/*
 * Judges an amount by how JavaScript prints it.
 */
import type { Rule } from "./Rule";

/**
 * 0.1 + 0.2 prints seventeen decimals and 1e21 prints as "1e+21", so both fail.
 */
const dollarsAndCents = /^-?\d+(\.\d{1,2})?$/;

export const isDollarAmount = (amount: number): boolean => dollarsAndCents.test(String(amount));

export const currency = (
  // biome-ignore lint/suspicious/noTemplateCurlyInString: the schema fills it
  message = "${path} must be a valid dollar amount",
): Rule<number> => ({
  name: "currency",
  message,
  test: (value) => value === null || value === undefined || isDollarAmount(value),
});
