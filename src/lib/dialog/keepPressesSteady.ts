import { type Focusable, focusedElement } from "./focusable";

const isField = (element: Element) => element.matches("input, select, textarea");

const findButton = ({ target }: Event) =>
  target instanceof Element ? target.closest<Focusable>("button, [role=button]") : null;

/**
 * Lets a pressed button take the focus from a field with the click, and not before. A field that is left
 * may get a message, which would move the button from under the pointer, and the press would be lost.
 */
export const keepPressesSteady = (): void => {
  let pressed: Focusable | null = null;

  document.addEventListener("mousedown", (event) => {
    // A menu that leaves the focus to its search has said so by now.
    const leavesField = !event.defaultPrevented && isField(focusedElement());
    pressed = leavesField ? findButton(event) : null;
    if (pressed) event.preventDefault();
  });

  // Ahead of the button's own listeners, which then know what the field has told on being left.
  document.addEventListener(
    "click",
    (event) => {
      if (pressed && findButton(event) === pressed) pressed.focus({ preventScroll: true });
      pressed = null;
    },
    { capture: true },
  );
};
