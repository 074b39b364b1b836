const getPlural = (word: string) => {
  if (/[^aeiou]y$/.test(word)) return `${word.slice(0, -1)}ies`;
  return /(s|x|ch|sh)$/.test(word) ? `${word}es` : `${word}s`;
};

/** The word for so many things: "activity" for one, "activities" for any other number. */
export const nameMany = (count: number, word: string): string =>
  count === 1 ? word : getPlural(word);

/** Counts things: "1 activity", "0 activities". */
export const formatCount = (count: number, word: string): string =>
  `${count} ${nameMany(count, word)}`;
