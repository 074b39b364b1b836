import { naturalSort } from "./naturalSort";

/** Where numbers stand among the characters, and the letters behind them. */
const NUMBERS = 0x1000;
const LETTERS = 0x4000;

/** The place of each character in the order of `naturalSort`; "a", "A" and "á" share theirs. */
const rankCharacters = (characters: string[]): Map<string, string> => {
  const sorted = [...characters].sort(naturalSort);
  let rank = 0;
  return new Map(
    sorted.map((character, index) => {
      if (naturalSort(character, sorted[index - 1]) !== 0) rank += 1;
      const start = naturalSort(character, "9") > 0 ? LETTERS : 1;
      // Accents of their own don't count.
      return [character, rank ? String.fromCharCode(start + rank) : ""];
    }),
  );
};

/** Longer numbers are larger, once their leading zeros are gone. */
const toNumberKey = (digits: string) => {
  const significant = digits.replace(/^0+/, "");
  return String.fromCharCode(NUMBERS + significant.length) + significant;
};

/**
 * Keys that compare with "<" as their texts do with `naturalSort`, for long lists: to compare
 * thousands of texts by the rules of a language takes too long.
 */
export const getNaturalKeys = (texts: readonly string[]): string[] => {
  const ranks = rankCharacters([...new Set(texts.join(""))]);
  const toWordKey = (word: string) =>
    Array.from(word, (character) => ranks.get(character) ?? "").join("");
  // The same words and numbers come again and again.
  const keys = new Map<string, string>();
  const toKey = (part: string) => {
    const key = keys.get(part) ?? (/^\d/.test(part) ? toNumberKey(part) : toWordKey(part));
    keys.set(part, key);
    return key;
  };
  return texts.map((text) => text.replace(/\d+|\D+/g, toKey));
};
