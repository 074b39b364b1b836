/*
 * Checks the natural order of names, the writing of money and the rounding to whole numbers
 * against fixed results. `getNaturalKeys` has no such list: its keys must order texts just as
 * `naturalSort` does. A change to the order in one therefore needs the same change in the other.
 */
import { expect, test } from "vitest";
import { dollarFormat } from "./dollarFormat";
import { formatWhole } from "./formatWhole";
import { getNaturalKeys } from "./getNaturalKeys";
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
  // Numbers compare by value, so 11 follows 5, and null comes ahead of 0.
  expect([11, 5, null, 4, 0].sort(naturalSort)).toEqual([null, 0, 4, 5, 11]);
});

// "soon" becomes NaN and is written like a zero, while -0.001 is not zero before rounding, so it
// is written out and keeps its sign.
test.each([
  [0, undefined, "--"],
  ["", undefined, "--"],
  [null, undefined, "--"],
  ["soon", undefined, "--"],
  [0, { returnZero: true }, "$0.00"],
  [1234567.891, undefined, "$1,234,567.89"],
  ["-0.05", undefined, "-$0.05"],
  [4.125, undefined, "$4.13"],
  [4.895, undefined, "$4.90"],
  ["-1.005", undefined, "-$1.01"],
  [1234.5, { precision: 0 }, "$1,235"],
  [-0.001, undefined, "-$0.00"],
  [0.12345, { precision: 4 }, "$0.1235"],
])("%s is written as money", (amount, options, text) => {
  expect(dollarFormat(amount, options)).toBe(text);
});

test("keys of long lists sort as the texts do", () => {
  const pieces = [
    "North",
    "north",
    "Río",
    "Ri\u0301o",
    "rio",
    "Bin",
    " ",
    "-",
    ".",
    "(",
    "#",
    "7",
    "07",
    "12",
    "350",
    "_",
    "/",
    "&",
    "'",
  ];
  // A fixed walk through the pieces, which meets most pairs.
  const texts = Array.from({ length: 600 }, (_, index) =>
    [index * 7, index * 11 + 3, index * 13 + 5]
      .map((step) => pieces[step % pieces.length])
      .join(""),
  );
  // One call takes all the texts, because characters are ranked among those in the list; keys from
  // separate calls don't compare.
  const keys = getNaturalKeys(texts);
  const compare = (first: string, second: string) =>
    Number(first > second) - Number(first < second);
  for (const [index, text] of texts.entries()) {
    // Index 0 meets 29, and index 40 meets 109, which is 709 % 600. No index meets itself, since
    // 16 * index + 29 is odd and can't be a multiple of 600.
    const other = (index * 17 + 29) % texts.length;
    expect([text, texts[other], compare(keys[index]!, keys[other]!)]).toEqual([
      text,
      texts[other],
      Math.sign(naturalSort(text, texts[other])),
    ]);
  }
});

test("halves round up also where binary numbers fall short", () => {
  // -0.4 rounds to zero and loses its sign, and NaN is written as zero too.
  expect([168.7 * 165, 1234.5, -0.4, Number.NaN].map(formatWhole)).toEqual([
    "27,836",
    "1,235",
    "0",
    "0",
  ]);
});
