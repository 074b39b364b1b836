/** The cross that closes a dialog is a drawing, and takes the focus too. */
export type Focusable = HTMLElement | SVGElement;

/**
 * Cast wide: a tabindex of -1 matches here and is sorted out by isReachedByTab.
 */
const focusableElements =
  "a[href], button, input, select, textarea, summary, iframe, audio[controls], video[controls], [contenteditable], [tabindex]";

/**
 * Where the browser lacks checkVisibility, the element counts as visible.
 */
const isReachedByTab = (element: Focusable) =>
  element.tabIndex >= 0 &&
  !element.matches(":disabled, [inert] *") &&
  (element.checkVisibility?.({ visibilityProperty: true }) ?? true);

export const elementsReachedByTab = (area: Element): Focusable[] =>
  [...area.querySelectorAll<Focusable>(focusableElements)].filter(isReachedByTab);

/**
 * Falls back to the body, so callers may compare with it to see that the focus is lost.
 */
export const focusedElement = (): Focusable => {
  const { activeElement, body } = document;
  const isFocusable = activeElement instanceof HTMLElement || activeElement instanceof SVGElement;
  return isFocusable ? activeElement : body;
};
