import { useEffect, useEffectEvent, useRef, useState } from "react";

/** Whether the chooser's menu or its map is open, and where they stand on the page. */
export const useMenuControl = (onClose: () => void) => {
  const [state, setState] = useState<"closed" | "menu" | "map">("closed");
  const control = useRef<HTMLDivElement>(null);
  const menu = useRef<HTMLDivElement>(null);
  const map = useRef<HTMLDivElement>(null);

  const close = () => {
    setState("closed");
    onClose();
  };
  /** Who closes it by a control of its own goes on from where it was opened. */
  const finish = () => {
    control.current?.querySelector("input")?.focus({ preventScroll: true });
    close();
  };
  const closeFromOutside = useEffectEvent(({ target }: Event) => {
    // A chosen option has left its list by now, and was no click elsewhere.
    if (state === "closed" || !(target instanceof Node) || !target.isConnected) return;
    const isInside = [control, menu, map].some(({ current }) => current?.contains(target));
    if (!isInside) close();
  });
  useEffect(() => {
    // The page shows what the click has changed only after the browser is done with it.
    const listener = (event: MouseEvent) => setTimeout(() => closeFromOutside(event));
    // It is let go where it has led.
    const followTab = (event: KeyboardEvent) => event.key === "Tab" && closeFromOutside(event);
    document.addEventListener("click", listener);
    document.addEventListener("keyup", followTab);
    return () => {
      document.removeEventListener("click", listener);
      document.removeEventListener("keyup", followTab);
    };
  }, []);

  return {
    references: { control, map, menu },
    finish,
    isMapOpen: () => state === "map",
    isMenuOpen: () => state === "menu",
    showMap: () => setState("map"),
    showMenu: () => setState("menu"),
  };
};

export type MenuControl = ReturnType<typeof useMenuControl>;
