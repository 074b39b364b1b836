/*
 * Checks how numbers, numeric strings and null are written as dollars, that -0.004 rounds to an
 * unsigned zero, and that zero counts as a profit.
 */
import { expect, test } from "vitest";
import { getFinanceNotation, getProfitLossLabel } from "./money";

test.each([
  [1234.5, "$ 1,234.50"],
  ["-1234.5", "$ (1,234.50)"],
  [-0.004, "$ 0.00"],
  [null, "$ 0.00"],
])("%s dollars are written as %s", (amount, text) => {
  expect(getFinanceNotation(amount)).toBe(text);
});

test.each([
  [-0.01, "loss"],
  ["-5", "loss"],
  [0, "profit"],
])("%s is a %s", (amount, label) => {
  expect(getProfitLossLabel(amount)).toBe(label);
});
