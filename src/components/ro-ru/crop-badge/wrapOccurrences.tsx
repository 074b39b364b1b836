import { escapeRegExp } from "lodash-es";
import type { ReactNode } from "react";

interface WrapOptions {
  /** Draws a found piece of text, in strong letters unless given. */
  wrapper?: (text: string) => ReactNode;
  /** One made before by `getOccurrencePattern`, for long lists. */
  pattern?: RegExp;
}

/** Finds every place at which a text begins, overlapping ones too, whatever the case. */
const getOccurrencePattern = (search: string): RegExp =>
  new RegExp(`(?=${escapeRegExp(search)})`, "i");

const strong = (text: string) => <strong>{text}</strong>;

/** A text with every occurrence of what was searched for emphasised. */
export const wrapOccurrences = (
  target: string,
  search: string,
  { wrapper = strong, pattern = getOccurrencePattern(search) }: WrapOptions = {},
) => {
  const wrapStart = (part: string) => {
    if (part.search(pattern) < 0) return part;
    return (
      <>
        {wrapper(part.slice(0, search.length))}
        {part.slice(search.length)}
      </>
    );
  };

  const parts = search ? target.split(pattern) : [target];
  return (
    <span>
      {parts.map((part, position) => (
        <span key={position}>{search ? wrapStart(part) : part}</span>
      ))}
    </span>
  );
};
