/** Gives the focus to the first wrong value of a form, and brings it into view. */
export const leadToFirstWrong = (area: Element | null) => {
  const wrong = area?.querySelector<HTMLElement>("[aria-invalid=true]");
  // Browsers scroll to what gets the focus, not to what has it.
  wrong?.blur();
  wrong?.focus();
};
