import { expect, test } from "vitest";
import { dollarFormat } from "./dollarFormat";
import { naturalSort } from "./naturalSort";

test("names sort as people read them", () => {
  const shuffled = ["zyx 123", "zyx 98", 987, "abc 123", "123 abc", "zyx", "abc", "987 zyx 1"];
  const names = [...shuffled, 123, "zyx 98 a", "abc 98", "987 zyx"].sort(naturalSort);
  expect(names).toEqual(
    [123, "123 abc", 987, "987 zyx", "987 zyx 1", "abc", "abc 98", "abc 123"].concat(
      ["zyx", "zyx 98", "zyx 98 a", "zyx 123"].map(String),
    ),
  );
  expect(["z", "Q", "c", "D", "a"].sort(naturalSort)).toEqual(["a", "c", "D", "Q", "z"]);
  expect([11, 5, null, 4, 0].sort(naturalSort)).toEqual([null, 0, 4, 5, 11]);
});

test.each([
  [0, undefined, "--"],
  ["", undefined, "--"],
  [null, undefined, "--"],
  ["soon", undefined, "--"],
  [0, { returnZero: true }, "$0.00"],
  [1234567.891, undefined, "$1,234,567.89"],
  ["-0.05", undefined, "-$0.05"],
  [4.125, undefined, "$4.13"],
  [1234.5, { precision: 0 }, "$1,235"],
  [-0.001, undefined, "-$0.00"],
  [0.12345, { precision: 4 }, "$0.1235"],
])("%s is written as money", (amount, options, text) => {
  expect(dollarFormat(amount, options)).toBe(text);
});
