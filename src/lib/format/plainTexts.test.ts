/*
 * Checks how counts, amounts and days are written out, above all where plurals, halves and signs
 * are easy to get wrong.
 */
import { expect, it } from "vitest";
import {
  formatAcres,
  formatCount,
  formatDate,
  formatDay,
  formatDecimals,
  formatFullDay,
  formatHundredths,
  nameMany,
} from ".";

it.each([
  [1, "activity", "1 activity"],
  [0, "activity", "0 activities"],
  [2, "inch", "2 inches"],
  [2, "day", "2 days"],
  [3, "harvest load", "3 harvest loads"],
])("%i times %s is %s", (count, word, text) => {
  expect(formatCount(count, word)).toBe(text);
});

it("names things by how many there are", () => {
  expect([0.5, 1, 2].map((acres) => nameMany(acres, "Acre"))).toEqual(["Acres", "Acre", "Acres"]);
});

it("rounds as people do on paper", () => {
  expect([80, 100.09999, 0.25].map(formatAcres)).toEqual(["80 ac", "100.1 ac", "0.3 ac"]);
  // In binary 1.005 lies just below its decimal value, so plain rounding to hundredths would give
  // 1.00 and not 1.01.
  expect([5, 12.5, 1234.999, 1.005].map(formatHundredths)).toEqual(["5", "12.50", "1,235", "1.01"]);
  // The arrow keeps map from passing the index as the second argument, the number of decimals.
  expect([1234.56, 2.96, null].map((each) => formatDecimals(each))).toEqual(["1,234.6", "3", "0"]);
  // A small negative that rounds to nothing must lose its sign, too.
  expect(formatDecimals(-0.001, 2)).toBe("0");
});

it("writes a day in each of its forms", () => {
  const day = "2024-04-05";
  expect([formatDate, formatDay, formatFullDay].map((format) => format(day))).toEqual([
    "04/05/2024",
    "Apr 5",
    "Apr 5, 2024",
  ]);
});
