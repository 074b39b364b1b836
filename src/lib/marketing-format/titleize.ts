/** Writes a label in title case: "hard_red-winter" is "Hard Red Winter". */
export const titleize = (text: unknown): string =>
  typeof text === "string"
    ? text
        .toLowerCase()
        .replace(/[-_]/g, " ")
        .replace(/(^|\s)\S/g, (start) => start.toUpperCase())
    : "";
