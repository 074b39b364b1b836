/*
 * Keeps one open flag and, only while it is true, listens on the window for the two events that
 * reset it.
 */
import { useEffect, useState } from "react";
import { useWindow } from "@/hooks/useWindow";

/** Whether a menu is open. Escape closes it, and so does a move to another address. */
export const useMenuState = () => {
  const page = useWindow();
  const [isOpen, setOpen] = useState(false);

  useEffect(() => {
    if (!isOpen) return;
    // Whatever has the focus once the menu has opened. Escape gives the focus back to it; a move
    // to another address doesn't.
    const opener = page.document.activeElement;
    const close = () => setOpen(false);
    const closeOnEscape = ({ key }: KeyboardEvent) => {
      if (key !== "Escape") return;
      if (opener instanceof HTMLElement) opener.focus();
      close();
    };
    page.addEventListener("hashchange", close);
    page.addEventListener("keyup", closeOnEscape);
    return () => {
      page.removeEventListener("hashchange", close);
      page.removeEventListener("keyup", closeOnEscape);
    };
  }, [isOpen, page]);

  return [isOpen, setOpen] as const;
};
