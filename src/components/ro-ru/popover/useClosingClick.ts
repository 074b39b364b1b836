import { useEffect, useEffectEvent } from "react";

/** Runs `close` on any click while a panel is open, but for those whose default was prevented. */
export const useClosingClick = (isOpen: boolean, close: () => void) => {
  const closeOnClick = useEffectEvent((event: Event) => {
    if (!event.defaultPrevented) close();
  });

  useEffect(() => {
    if (!isOpen) return;
    const listener = (event: Event) => closeOnClick(event);
    document.addEventListener("click", listener);
    return () => document.removeEventListener("click", listener);
  }, [isOpen]);
};
