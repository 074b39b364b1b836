/*
 * Checks how dollars and bushels are written: the number of decimals, the rounding of halves, the
 * sign, and input that is no amount.
 */
import { expect, it, test } from "vitest";
import { formatAmount } from "./formatAmount";
import { formatCurrency } from "./formatCurrency";

it.each([
  ["100", ["$100", "$100.0", "$100.00", "$100.000", "$100.0000"]],
  ["-100", ["-$100", "-$100.0", "-$100.00", "-$100.000", "-$100.0000"]],
  [1.1, ["$1", "$1.1", "$1.10", "$1.100", "$1.1000"]],
  [-1.009, ["-$1", "-$1.0", "-$1.01", "-$1.009", "-$1.0090"]],
  [1.5, ["$2", "$1.5", "$1.50", "$1.500", "$1.5000"]],
  [1.55, ["$2", "$1.6", "$1.55", "$1.550", "$1.5500"]],
  [1.555, ["$2", "$1.6", "$1.56", "$1.555", "$1.5550"]],
  [1.55555, ["$2", "$1.6", "$1.56", "$1.556", "$1.5556"]],
  [-3.33333, ["-$3", "-$3.3", "-$3.33", "-$3.333", "-$3.3333"]],
  [-1e9, ["-$1,000,000,000", "-$1,000,000,000.0", "-$1,000,000,000.00"]],
  [-0, ["$0", "$0.0", "$0.00", "$0.000", "$0.0000"]],
  ["0.0", ["$0", "$0.0", "$0.00", "$0.000", "$0.0000"]],
])("%s is written as money", (amount, texts) => {
  // The index of a text is its number of decimals: for 1.555, index 2 expects "$1.56".
  expect(texts.map((_, places) => formatCurrency(amount, places))).toEqual(texts);
});

test("halves of a cent go up, away from zero", () => {
  // The arrow hands on the amount alone; `map` would otherwise pass the index as `decimalPlaces`.
  expect([1.005, 2.675, -1.005, 10.075].map((amount) => formatCurrency(amount))).toEqual([
    "$1.01",
    "$2.68",
    "-$1.01",
    "$10.08",
  ]);
  // The sign is taken from the amount before rounding, so it stays although the digits are all
  // zero.
  expect(formatCurrency(-0.001)).toBe("-$0.00");
  // A computer multiplies to 27835.499999999996.
  expect(formatCurrency(168.7 * 165, 0)).toBe("$27,836");
});

test.each([null, undefined, Number.NaN, "abc", "", " ", Number.POSITIVE_INFINITY])(
  "%j is no amount of money",
  (amount) => {
    expect([formatCurrency(amount), formatCurrency(amount, 4)]).toEqual(["--", "--"]);
  },
);

// Zero is "--" here, unlike in `formatCurrency`. But -0.4 is not zero until it is rounded, so it
// passes the check and comes out as "0".
test.each([
  [0, "--"],
  [null, "--"],
  [undefined, "--"],
  [Number.NaN, "--"],
  [1_000_000, "1,000,000"],
  [1234.5, "1,235"],
  [-1234.6, "-1,235"],
  [-0.4, "0"],
])("%s bushels are written as %s", (amount, text) => {
  expect(formatAmount(amount)).toBe(text);
});
