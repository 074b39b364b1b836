import type { KeyboardEvent } from "react";

const pressOnKey = (event: KeyboardEvent<SVGElement>) => {
  if (event.key !== "Enter" && event.key !== " ") return;
  event.preventDefault();
  event.currentTarget.dispatchEvent(new MouseEvent("click", { bubbles: true, cancelable: true }));
};

/** Lets a drawing that reacts to clicks be reached and pressed by key, and read aloud. */
export const pressable = (label: string) => ({
  role: "button",
  tabIndex: 0,
  "aria-label": label,
  onKeyDown: pressOnKey,
});
