import { REFUSED } from "./markRefused";

/**
 * A number that has refused a comma may be another than the one typed. "12,5" must not be stored as 125
 * before anybody can have read that. The next press takes the number for what it shows.
 */
export const leadToDoubt = (area: Element | null): boolean => {
  const field = area?.querySelector<HTMLElement>("[data-doubt]");
  if (!field) return false;
  const detail = field.dataset.doubt;
  field.dispatchEvent(new CustomEvent(REFUSED, { bubbles: true, detail }));
  // Only a field that is entered forgets its doubt, and not every browser gives a pressed button the focus.
  field.blur();
  field.focus();
  return true;
};
