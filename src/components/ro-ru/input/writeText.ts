/** Writes over a part of the text, the selected one unless told, and leaves the caret after it. */
export const writeText = (
  input: HTMLInputElement,
  text: string,
  start = input.selectionStart ?? 0,
  end = input.selectionEnd ?? start,
) => input.setRangeText(text, start, end, "end");

/** Reports a change of the text as if the user had typed it. */
export const reportTyping = (input: HTMLInputElement) =>
  input.dispatchEvent(new InputEvent("input", { bubbles: true }));
