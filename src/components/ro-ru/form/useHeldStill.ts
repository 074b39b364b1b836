import { useLayoutEffect, useRef } from "react";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { type Focusable, focusedElement } from "@/lib/dialog";
import { followRefusals } from "@/lib/saving/refusals";
import { leadToFirstWrong } from "./leadToFirstWrong";
import { markRefused } from "./markRefused";

const { held } = kitStyleSheet.create({
  // On a good line nothing flickers.
  held: { opacity: 0.6, transition: "opacity 0.2s 0.3s" },
});

/**
 * Holds what is being saved still: what is typed by then would be neither stored nor seen again, as the
 * form closes. When the saving fails, the user goes on where they were, or at what was refused.
 */
export const useHeldStill = (isSaving: boolean) => {
  const lastPlace = useRef<Focusable>(undefined);
  const refused = useRef<Element>(undefined);
  useLayoutEffect(() => {
    if (isSaving) {
      lastPlace.current = focusedElement();
      return followRefusals((faults) =>
        [...document.querySelectorAll("[inert]")].flatMap((area) => {
          const marked = markRefused(area, faults);
          if (marked.length) refused.current ??= area;
          return marked;
        }),
      );
    }
    if (refused.current) leadToFirstWrong(refused.current);
    refused.current = undefined;
    if (focusedElement() === document.body) lastPlace.current?.focus({ preventScroll: true });
    lastPlace.current = undefined;
  }, [isSaving]);
  return { className: isSaving ? kitStyleSheet.css(held) : undefined, inert: isSaving };
};
