import { expect, test } from "vitest";
import { roundDecimal } from "./decimal";

test.each([
  [1.005, 2, 1.01],
  [-61.375, 2, -61.38],
  [-0.004, 2, 0],
  [168.7 * 165, 0, 27836],
  [1e-7, 2, 0],
])("%s to %s places is %s", (value, places, rounded) => {
  expect(roundDecimal(value, places)).toBe(rounded);
});
