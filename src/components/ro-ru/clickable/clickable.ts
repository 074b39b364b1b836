import type { KeyboardEvent, MouseEvent, SyntheticEvent } from "react";

const controls = "a, button, input, select, textarea, label, summary, [role=button], [tabindex]";

/** Whether a click is meant for the part that hears it, and not for a control that stands in it. */
export const isOwnClick = ({ currentTarget, defaultPrevented, target }: MouseEvent): boolean => {
  if (defaultPrevented || !(target instanceof Element)) return false;
  // A dialog opened from the part sends its clicks through it, though it stands elsewhere.
  if (!currentTarget.contains(target)) return false;
  const control = target.closest(controls);
  return !control || control.contains(currentTarget);
};

/**
 * Keeps an event from the components around this one: a click in a menu from the card that would
 * open as well. Listeners of the document still hear it, as a click closes other menus.
 */
export const keepEvent = (event: SyntheticEvent): void => {
  // To stop the event itself would stop it for the document too.
  event.isPropagationStopped = () => true;
};

/** Goes to the outermost element of a menu or dialog: `<div {...withOwnClicks}>`. */
export const withOwnClicks = { onClick: keepEvent };

/** Clicks by key what the browser itself doesn't. */
export const clickOnEnter = (event: KeyboardEvent<HTMLElement>): void => {
  if (event.key !== "Enter" || event.target !== event.currentTarget) return;
  // The click may move the focus, and the key would then press what has it.
  event.preventDefault();
  event.currentTarget.click();
};

/** Lets a click anywhere on a part do what a button in it does, which is the one for the keyboard. */
export const clickArea = <Part extends HTMLElement>(onClick?: (event: MouseEvent<Part>) => void) =>
  onClick && {
    onClick: (event: MouseEvent<Part>) => {
      if (isOwnClick(event)) onClick(event);
    },
  };

/** What makes the row or cell of a table one thing to click. It is still read as a row or cell. */
export const clickableRow = <Part extends HTMLElement>(
  onClick?: (event: MouseEvent<Part>) => void,
) => onClick && { ...clickArea(onClick), onKeyDown: clickOnEnter, tabIndex: 0 };

/**
 * What makes a whole card one thing to click, reached and pressed by key as well:
 * `<div {...clickable(openField)}>`. Buttons, links and menus inside keep their own clicks. It is read
 * as a link, whose name is all that stands on it: a button would hide the controls inside.
 */
export const clickable = <Part extends HTMLElement>(onClick?: (event: MouseEvent<Part>) => void) =>
  onClick && { ...clickableRow(onClick), role: "link" };
