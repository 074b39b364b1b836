import { type RefObject, useEffect } from "react";

const cancel = (event: Event) => event.preventDefault();

/** Keeps the wheel from changing a number by accident. */
export const useSteadyWheel = (input: RefObject<HTMLInputElement | null>) =>
  useEffect(() => {
    const element = input.current;
    if (element?.type !== "number") return;
    // The screen library's own wheel listeners can't cancel.
    element.addEventListener("wheel", cancel, { passive: false });
    return () => element.removeEventListener("wheel", cancel);
  }, [input]);
