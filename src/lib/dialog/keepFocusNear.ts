import { elementsReachedByTab, type Focusable, focusedElement } from "./focusable";

/** What every screen has around it. Where only that is left, another screen has begun. */
const pageFrame = "body, #layout, #main, #dialog";

const isTextField = (element: Focusable) => element.matches("input, select, textarea");

/** On a phone a text field would open the keyboard. */
const findControl = (place: Element): Focusable | undefined =>
  [place, ...elementsReachedByTab(place)].find(
    (element): element is Focusable =>
      (element instanceof HTMLElement || element instanceof SVGElement) &&
      element.tabIndex >= 0 &&
      !isTextField(element),
  );

/** Remembers where an element stands. The function returned finds what is nearest once it has gone. */
export const rememberPlace = (element: Element): (() => Focusable | undefined) => {
  const trail: { parent: Element; position: number }[] = [];
  for (let child = element; child.parentElement; child = child.parentElement) {
    const parent = child.parentElement;
    trail.push({ parent, position: [...parent.children].indexOf(child) });
  }

  return () => {
    const left = element.isConnected ? [] : trail.filter(({ parent }) => parent.isConnected);
    for (const { parent, position } of left) {
      if (parent.matches(pageFrame)) return undefined;
      const neighbours = [...parent.children];
      // First what has moved up to the place, then what stands before it.
      const places = [...neighbours.splice(position), ...neighbours.reverse()];
      for (const place of places) {
        const control = findControl(place);
        if (control) return control;
      }
    }
    return undefined;
  };
};

/**
 * Gives the focus to a neighbour when what has it is removed from an area, such as the deleted row of
 * a list. Otherwise it falls to the page, and who moves by key begins at the top. Returns the function
 * that ends this.
 */
export const keepFocusNear = (area: HTMLElement): (() => void) => {
  let findNeighbour: (() => Focusable | undefined) | undefined;

  const remember = () => {
    findNeighbour = rememberPlace(focusedElement());
  };
  const restore = () => {
    if (focusedElement() !== document.body) return;
    findNeighbour?.()?.focus({ preventScroll: true });
  };

  const observer = new MutationObserver(restore);
  observer.observe(area, { childList: true, subtree: true });
  area.addEventListener("focusin", remember);
  return () => {
    observer.disconnect();
    area.removeEventListener("focusin", remember);
  };
};
