import { type RefObject, useEffect, useEffectEvent } from "react";
import { placeBeside } from "@/components/ro-ru/popover";
import { keepFocusInside } from "@/lib/dialog";

interface FloatingMenu {
  trigger: RefObject<HTMLElement | null>;
  menu: RefObject<HTMLElement | null>;
  onClose: () => void;
}

/** Keeps a menu below its trigger until a click elsewhere closes it. */
export const useFloatingMenu = ({ trigger, menu, onClose }: FloatingMenu): void => {
  const closeOnClick = useEffectEvent((event: MouseEvent) => {
    // The path, not the tree: the click may have removed what was clicked.
    const path = event.composedPath();
    const isOwn = [trigger, menu].some(({ current }) => current && path.includes(current));
    if (!isOwn) onClose();
  });

  useEffect(() => {
    const closer = (event: MouseEvent) => closeOnClick(event);
    document.addEventListener("click", closer);
    return () => document.removeEventListener("click", closer);
  }, []);

  useEffect(() => {
    if (!trigger.current || !menu.current) return;
    const letGo = keepFocusInside(menu.current);
    const stop = placeBeside(trigger.current, menu.current, { placement: "bottom-start", gap: 4 });
    return () => {
      stop();
      letGo();
    };
  }, [trigger, menu]);
};
