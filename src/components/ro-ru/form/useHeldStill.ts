import { useLayoutEffect, useRef } from "react";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { type Focusable, focusedElement } from "@/lib/dialog";

const { held } = kitStyleSheet.create({
  // On a good line nothing flickers.
  held: { opacity: 0.6, transition: "opacity 0.2s 0.3s" },
});

/**
 * Holds what is being saved still: what is typed by then would be neither stored nor seen again, as the
 * form closes. When the saving fails, the user goes on where they were.
 */
export const useHeldStill = (isSaving: boolean) => {
  const lastPlace = useRef<Focusable>(undefined);
  useLayoutEffect(() => {
    if (isSaving) {
      lastPlace.current = focusedElement();
      return;
    }
    if (focusedElement() === document.body) lastPlace.current?.focus({ preventScroll: true });
    lastPlace.current = undefined;
  }, [isSaving]);
  return { className: isSaving ? kitStyleSheet.css(held) : undefined, inert: isSaving };
};
