import { findLast } from "lodash-es";
import { elementsReachedByTab, type Focusable, focusedElement } from "./focusable";
import { keepFocusNear, rememberPlace } from "./keepFocusNear";

/** What had the focus before a dialog opened, and what is nearest to its place if it goes. */
interface Opener {
  element: Focusable;
  findNearest: () => Focusable | undefined;
}

/** Open dialogs, the topmost last. Only that one holds the focus. */
const openDialogs: HTMLElement[] = [];
/** What had the focus before each dialog opened, the latest first. */
const openersOf = new WeakMap<HTMLElement, Opener[]>();
/** Where the focus was in a dialog that hid itself, for when it shows again. */
const lastFocused = new WeakMap<HTMLElement, Focusable>();

/** Inside the dialog, or in something drawn above it, such as a menu that it opened. */
const isInsideOrAbove = (dialog: HTMLElement, element: Focusable) =>
  dialog === element ||
  Boolean(dialog.compareDocumentPosition(element) & Node.DOCUMENT_POSITION_FOLLOWING);

const moveFocusOnTab = (dialog: HTMLElement, event: KeyboardEvent) => {
  if (event.key !== "Tab" || event.defaultPrevented || openDialogs.at(-1) !== dialog) return;
  const stops = elementsReachedByTab(dialog);
  const [first, last] = [stops[0] ?? dialog, stops.at(-1) ?? dialog];
  const focused = focusedElement();
  const isAtEnd = event.shiftKey
    ? focused === first || focused === dialog
    : focused === last || (focused === dialog && !stops.length);
  if (isInsideOrAbove(dialog, focused) && !isAtEnd) return;
  event.preventDefault();
  (event.shiftKey ? last : first).focus();
};

const canTakeFocus = ({ element }: Opener) => element.isConnected && element !== document.body;

/** A menu closes with the choice that opens a dialog, so its own opener counts as well. */
const findOpeners = (): Opener[] => {
  const element = focusedElement();
  const menu = findLast(openDialogs, (dialog) => !dialog.isConnected || dialog.contains(element));
  return [
    { element, findNearest: rememberPlace(element) },
    ...((menu && openersOf.get(menu)) ?? []),
  ];
};

/**
 * Moves the focus to a dialog, which needs a `tabindex`, and keeps Tab from leaving it. Returns the
 * function that lets go and gives the focus back to where it was.
 */
export const keepFocusInside = (dialog: HTMLElement): (() => void) => {
  const openers = findOpeners();
  const onKeyDown = (event: KeyboardEvent) => moveFocusOnTab(dialog, event);
  openersOf.set(dialog, openers);
  openDialogs.push(dialog);
  document.addEventListener("keydown", onKeyDown);
  const letFocusFall = keepFocusNear(dialog);
  const remembered = lastFocused.get(dialog);
  (remembered?.isConnected ? remembered : dialog).focus({ preventScroll: true });

  return () => {
    const focused = focusedElement();
    openDialogs.splice(openDialogs.lastIndexOf(dialog), 1);
    document.removeEventListener("keydown", onKeyDown);
    letFocusFall();
    if (dialog.contains(focused)) lastFocused.set(dialog, focused);
    const isLost = dialog.contains(focused) || focused === document.body;
    if (!isLost) return;
    const opener = openers.find(canTakeFocus)?.element;
    // The dialog may have deleted what it was opened from.
    const nearest = opener ?? openers.map(({ findNearest }) => findNearest()).find(Boolean);
    nearest?.focus({ preventScroll: true });
  };
};
