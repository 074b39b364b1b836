/*
 * Builds the key and blur handlers of a number input: key presses are filtered by character, the
 * arrow keys add or subtract a step, and leaving the field rewrites the text as the number it
 * reads as. The screen's own handlers run in either case; after a rewrite they see the new text,
 * but run before the input event that reports it.
 */
import type { FocusEvent, KeyboardEvent } from "react";
import { sumDecimals } from "@/lib/decimal";
import { areCharactersAllowed, type NumberRules, readNumber } from "./numberRules";
import { reportTyping, writeText } from "./writeText";

export interface TypingHandlers {
  onBlur?: (event: FocusEvent<HTMLInputElement>) => void;
  onKeyDown?: (event: KeyboardEvent<HTMLInputElement>) => void;
  onKeyPress?: (event: KeyboardEvent<HTMLInputElement>) => void;
}

const getArrowStep = (key: string, step: number): number => {
  // A step of zero or less leaves the arrow keys their default action.
  if (step <= 0) return 0;
  if (key === "ArrowUp") return step;
  return key === "ArrowDown" ? -step : 0;
};

const writeWhole = (input: HTMLInputElement, text: string) =>
  writeText(input, text, 0, input.value.length);

/** Filters, steps and tidies a number as it is typed, around the screen's own handlers. */
export const getTypingHandlers = (
  rules: NumberRules,
  step: number,
  refuse: (characters: string) => void,
  { onBlur, onKeyDown, onKeyPress }: TypingHandlers,
): Required<TypingHandlers> => ({
  onKeyPress: (event) => {
    const isAllowed = areCharactersAllowed(event.key, rules);
    // Enter comes here, too, and what is pressed together with Ctrl.
    if (!isAllowed && event.key.length === 1 && !event.ctrlKey && !event.metaKey) refuse(event.key);
    if (event.metaKey || !isAllowed) event.preventDefault();
    onKeyPress?.(event);
  },

  onKeyDown: (event) => {
    const input = event.currentTarget;
    const change = input.readOnly ? 0 : getArrowStep(event.key, step);
    if (change) event.preventDefault();
    // An empty input counts as 0, so ArrowUp with a step of 5 writes 5. A lone "-" is no number
    // and stays as it is.
    const value = readNumber(input.value || "0");
    if (!change || value === undefined) return onKeyDown?.(event);

    writeWhole(input, String(sumDecimals([value, change])));
    onKeyDown?.(event);
    reportTyping(input);
  },

  onBlur: (event) => {
    const input = event.currentTarget;
    // "1.50" becomes "1.5", and a lone "-" becomes empty.
    const tidied = String(readNumber(input.value) ?? "");
    if (input.readOnly || tidied === input.value) return onBlur?.(event);

    writeWhole(input, tidied);
    onBlur?.(event);
    reportTyping(input);
  },
});
