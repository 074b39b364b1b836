/*
 * Ties a menu to its trigger for as long as it is mounted, and undoes that on cleanup.
 */
import { type RefObject, useEffect } from "react";
import { placeBeside } from "@/components/ro-ru/popover";
import { keepInputInside } from "@/lib/dialog";
import { useOutsideClick } from "../useOutsideClick";

interface FloatingMenu {
  trigger: RefObject<HTMLElement | null>;
  menu: RefObject<HTMLElement | null>;
  onClose: () => void;
}

/** Keeps a menu below its trigger until a click elsewhere closes it. */
export const useFloatingMenu = ({ trigger, menu, onClose }: FloatingMenu): void => {
  // The trigger counts as inside, so a click on it is left to its own toggle.
  useOutsideClick([trigger, menu], onClose);

  // Refs keep their identity, so this runs on mounting and not on each redraw.
  useEffect(() => {
    if (!trigger.current || !menu.current) return;
    const letGo = keepInputInside(menu.current);
    const stop = placeBeside(trigger.current, menu.current, { placement: "bottom-start", gap: 4 });
    return () => {
      stop();
      letGo();
    };
  }, [trigger, menu]);
};
