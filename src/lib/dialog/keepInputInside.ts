import { keepClicksInside } from "./keepClicksInside";
import { keepFocusInside } from "./keepFocusInside";

/**
 * Gives keys and clicks to a dialog, which needs a `tabindex`, and not to the page beneath. Returns
 * the function that gives them back as it closes.
 */
export const keepInputInside = (dialog: HTMLElement): (() => void) => {
  const letGoOfFocus = keepFocusInside(dialog);
  const letGoOfClicks = keepClicksInside(dialog);
  return () => {
    letGoOfFocus();
    letGoOfClicks();
  };
};
