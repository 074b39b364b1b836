/*
 * Checks rounding and adding where binary fractions, signs or exponents could spoil the result.
 */
import { expect, test } from "vitest";
import { roundDecimal, sumDecimals } from "./decimal";

test.each([
  [1.005, 2, 1.01],
  [-61.375, 2, -61.38],
  [-0.004, 2, 0],
  [168.7 * 165, 0, 27836],
  [1e-7, 2, 0],
])("%s to %s places is %s", (value, places, rounded) => {
  // toBe tells -0 from 0, so -0.004 must come out without its sign.
  expect(roundDecimal(value, places)).toBe(rounded);
});

test.each([
  [[0.1, 0.2], 0.3],
  [[1234.567, 0.433, -0.001], 1234.999],
  [[9_999_999_999.99, 0.01], 10_000_000_000],
  [Array<number>(10_000).fill(0.001), 10],
])("adds decimals exactly (%#)", (values, sum) => {
  expect(sumDecimals(values)).toBe(sum);
});
