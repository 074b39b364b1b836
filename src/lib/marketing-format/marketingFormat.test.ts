/*
 * Pins down the exact texts that the marketing formatters write, and what the checks for typed
 * amounts accept. The tables sit on the limits where decimals appear or vanish, and on input that
 * is no number.
 */
import { describe, expect, it, test } from "vitest";
import {
  currency,
  dollarFormat,
  doubleCurrency,
  exists,
  formatCommas,
  formatDate,
  isInteger,
  isNumber,
  isPositive,
  number,
  percentage,
  titleize,
} from ".";

// The limit is tested before rounding: 99.999 is below 100 and keeps two places, which makes it
// "100.00", while 100.01 loses them. Whole numbers get no decimals, and a result that rounds to
// zero has no minus sign.
test.each([
  [100.01, "100"],
  ["100.00", "100"],
  ["99.01", "99.01"],
  [99.999, "100.00"],
  [99, "99"],
  [-100.01, "-100"],
  [-0.001, "0.00"],
  [1_000_000, "1,000,000"],
  [-1000, "-1,000"],
])("the quantity %s is written as %s", (value, text) => {
  expect(number(value)).toBe(text);
});

test.each([
  [-1.1, "-$1.10", "-$1.10"],
  [-1.009, "-$1.01", "-$1.01"],
  [1000, "$1,000", "$1,000.00"],
  [-1_000_000, "-$1,000,000", "-$1,000,000.00"],
])("%s dollars are written as %s, or with cents as %s", (value, text, withCents) => {
  expect([currency(value), doubleCurrency(value)]).toEqual([text, withCents]);
});

// Zero is below 100, so `currency` writes cents unless `double` is false; `number` writes none
// because zero is whole.
test.each([undefined, null, Number.NaN, "abc"])("%s counts as nothing", (value) => {
  expect([
    currency(value),
    currency(value, { double: false }),
    number(value),
    dollarFormat(value),
    formatCommas(value),
    percentage(value),
  ]).toEqual(["$0.00", "$0", "0", "$0.00", "0", "0%"]);
});

// 999 itself still has cents, 999.01 no longer. Zero ignores `precision` unless `returnZero` is
// set.
test.each([
  [999, undefined, "$999.00"],
  [-999, undefined, "-$999.00"],
  [999.01, undefined, "$999"],
  [1234.56, undefined, "$1,235"],
  [0, { precision: 0 }, "$0.00"],
  [0, { precision: 0, returnZero: true }, "$0"],
  [null, { returnZero: true }, "$0.00"],
  ["4.255", { precision: 3 }, "$4.255"],
])("a cost of %s with %j is written as %s", (amount, options, text) => {
  expect(dollarFormat(amount, options)).toBe(text);
});

// Decimals that aren't a number, such as an object, count as 0, so 1234.5 becomes "1,235".
test.each([
  [1234.5, 2, "1,234.5"],
  [1234.567, 2, "1,234.57"],
  [1234.5, { some: "options" }, "1,235"],
  [-0.4, undefined, "0"],
])("%s with %j decimals is written as %s", (value, decimals, text) => {
  expect(formatCommas(value, decimals)).toBe(text);
});

describe("labels and days", () => {
  it("writes shares as whole percents", () => {
    // `map` also passes the index. `percentage` ignores it, whereas `formatCommas` would take it
    // for the decimals.
    expect([45.6, -5, 0.4].map(percentage)).toEqual(["46%", "-5%", "0%"]);
  });

  it("writes the stored day wherever the farm is", () => {
    // As a `Date`, "2018-10-24" is midnight UTC, which is still the 23rd in America; the written
    // day must not shift like that.
    expect(["2018-10-24", null, "soon"].map(formatDate)).toEqual(["10/24/2018", "--", "--"]);
  });

  it("writes titles", () => {
    expect(["CONTRACTS", "hard_red-winter", "CORN ", 7, undefined].map(titleize)).toEqual([
      "Contracts",
      "Hard Red Winter",
      "Corn ",
      "",
      "",
    ]);
  });
});

describe("what may be typed as an amount", () => {
  // The columns are `isNumber`, `isInteger` and `isPositive`. An empty box passes all three, a
  // sign fails only the last, and a third decimal fails everywhere.
  it.each([
    ["", true, true, true],
    [0, true, true, true],
    ["-", true, true, false],
    ["+5", true, true, false],
    ["12.", true, false, true],
    [".5", true, false, true],
    [1.25, true, false, true],
    ["1.255", false, false, false],
    ["1,000", false, false, false],
    ["1e5", false, false, false],
    ["5 ", false, false, false],
    ["5\n", false, false, false],
  ])("%j", (text, number, integer, positive) => {
    expect([isNumber(text), isInteger(text), isPositive(text)]).toEqual([
      number,
      integer,
      positive,
    ]);
  });

  it("tells what exists", () => {
    // 0 and NaN exist because any number does, and a record counts by its keys, even if their
    // values are undefined. Booleans never count.
    expect([0, Number.NaN, "0", [0], { a: undefined }].map(exists)).toEqual(Array(5).fill(true));
    expect([undefined, null, "", [], {}, true, false].map(exists)).toEqual(Array(7).fill(false));
  });
});
