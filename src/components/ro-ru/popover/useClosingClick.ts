import { type RefObject, useEffect, useEffectEvent } from "react";
import { keepClicksInside } from "@/lib/dialog";

/** Runs `close` on any click while a panel is open, but for those whose default was prevented. */
export const useClosingClick = (
  isOpen: boolean,
  close: () => void,
  panel: RefObject<HTMLElement | null>,
) => {
  const closeOnClick = useEffectEvent((event: Event) => {
    if (!event.defaultPrevented) close();
  });

  useEffect(() => {
    if (!isOpen) return;
    const letGo = panel.current ? keepClicksInside(panel.current) : undefined;
    const listener = (event: Event) => closeOnClick(event);
    document.addEventListener("click", listener);
    return () => {
      document.removeEventListener("click", listener);
      letGo?.();
    };
  }, [isOpen, panel]);
};
