import { type RefObject, useEffect } from "react";

/** Pixels between the boxes and what they make room for. */
const GAP = 8;

/** Moves boxes at the foot of the window up where they would cover the button that saves a page's form. */
const makeRoom = (boxes: HTMLElement) => {
  boxes.style.bottom = "";
  const place = boxes.getBoundingClientRect();
  const covered = [...document.querySelectorAll("#main [type=submit]")]
    .map((button) => button.getBoundingClientRect())
    .filter(
      ({ bottom, left, right, top }) =>
        right > place.left && left < place.right && bottom > place.top && top < place.bottom,
    );
  if (!covered.length) return;
  const room = Math.min(...covered.map(({ top }) => top)) - GAP;
  // In a low window there is no better place.
  if (room >= place.height) boxes.style.bottom = `${window.innerHeight - room}px`;
};

/** Keeps boxes at the foot of the window clear of the buttons that save a form, while there are any boxes. */
export const useClearOfForms = (stack: RefObject<HTMLElement | null>, count: number): void => {
  useEffect(() => {
    const boxes = stack.current;
    if (!boxes || !count) return;
    makeRoom(boxes);
    // Scrolling, typing and loading all move the buttons, and the boxes are there for seconds only.
    const timer = setInterval(() => makeRoom(boxes), 200);
    return () => clearInterval(timer);
  }, [stack, count]);
};
