/*
 * Judges each insertion in the beforeinput event, before the input's text changes. Typed text is
 * checked by its characters, other insertions as a complete number, and both by the whole text
 * that would result. What is refused goes to the refusal memory.
 */
import { type RefObject, useEffect, useEffectEvent } from "react";
import {
  areCharactersAllowed,
  isAllowedText,
  isNumberAllowed,
  type NumberRules,
} from "./numberRules";
import type { RefusalMemory } from "./useRefusal";
import { reportTyping, writeText } from "./writeText";

const withInsertion = ({ value, selectionStart, selectionEnd }: HTMLInputElement, text: string) =>
  value.slice(0, selectionStart ?? 0) + text + value.slice(selectionEnd ?? 0);

/** Keeps out typed, pasted and dropped text that would make the whole no number of its kind. */
export const useInsertionCheck = (
  input: RefObject<HTMLInputElement | null>,
  rules: NumberRules,
  { isPart, refuse }: Pick<RefusalMemory, "isPart" | "refuse">,
) => {
  const check = useEffectEvent((event: InputEvent) => {
    const { cancelable, data, inputType, target } = event;
    if (!cancelable || !data || !(target instanceof HTMLInputElement)) return;

    // Thousands are often pasted with blanks between them.
    const text = data.replace(/\s/g, "");
    const isTyped = inputType === "insertText";
    const isBelonging = isTyped && isPart(data);
    const isReadable = isTyped ? areCharactersAllowed(data, rules) : isNumberAllowed(text, rules);
    const isRefused =
      isBelonging || !isReadable || !isAllowedText(withInsertion(target, text), rules);
    // Digits that belong to an earlier refused part stay out silently, since another refusal would
    // overwrite the remembered one.
    if (isRefused && !isBelonging) refuse(data);
    // Accepted text with blanks is cancelled, too, because it is written without them below: a
    // pasted "1 250" goes in as 1250.
    if (isRefused || text !== data) event.preventDefault();
    if (isRefused || text === data) return;
    writeText(target, text);
    reportTyping(target);
  });

  // The listener stays attached across renders, while the effect event reads the latest rules and
  // refusal.
  useEffect(() => {
    const element = input.current;
    const listen = (event: InputEvent) => check(event);
    element?.addEventListener("beforeinput", listen);
    return () => element?.removeEventListener("beforeinput", listen);
  }, [input]);
};
