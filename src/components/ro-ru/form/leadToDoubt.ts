/** What a number hears when its doubt has been shown. */
export const DOUBT_SHOWN = "doubtshown";

/** Within this time comes the second click of a double click. */
const DOUBLE_CLICK = 500;

/** The number that has stopped a form last, and when. */
let last: { field: Element; time: number } | undefined;

/**
 * A number that has refused a comma may be another than the one typed. "12,5" must not be stored as 125
 * before anybody can have read that. The next press takes the number for what it shows.
 */
export const leadToDoubt = (area: Element | null): boolean => {
  const field = area?.querySelector<HTMLElement>("[data-doubt]:not(:disabled)");
  if (!field) {
    return Boolean(last && area?.contains(last.field) && Date.now() - last.time < DOUBLE_CLICK);
  }
  last = { field, time: Date.now() };
  // Browsers scroll to what gets the focus, not to what has it.
  field.blur();
  field.focus();
  field.dispatchEvent(new Event(DOUBT_SHOWN));
  return true;
};
