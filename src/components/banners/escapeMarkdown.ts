/** A text that Markdown draws as it is, on one line, whatever signs it holds. */
export const escapeMarkdown = (text: string): string =>
  text
    .trim()
    .replace(/\s+/g, " ")
    .replace(/[!-/:-@[-`{-~]/g, "\\$&");
