import { useEffect, useEffectEvent } from "react";

/** Runs `onEscape` whenever the Escape key is released anywhere on the page. */
export const useEscapeRelease = (onEscape: (() => void) | undefined) => {
  const onKeyUp = useEffectEvent((event: KeyboardEvent) => {
    if (event.key === "Escape") onEscape?.();
  });

  useEffect(() => {
    const listener = (event: KeyboardEvent) => onKeyUp(event);
    document.addEventListener("keyup", listener);
    return () => document.removeEventListener("keyup", listener);
  }, []);
};
