/*
 * Listens for keys on the whole document while the calling component is mounted, so the focus
 * needn't be inside it.
 */
import { useEffect, useEffectEvent } from "react";

interface KeyActions {
  onBack: () => void;
  onNext: () => void;
  onClose: () => void;
}

/** Steers what covers the page: the arrows step, Escape closes. */
export const useArrowKeys = ({ onBack, onNext, onClose }: KeyActions) => {
  // Reads the latest callbacks, which lets the effect below run once without holding on to old
  // ones.
  const press = useEffectEvent(({ key }: KeyboardEvent) => {
    if (key === "ArrowLeft") onBack();
    if (key === "ArrowRight") onNext();
    if (key === "Escape") onClose();
  });

  useEffect(() => {
    const listen = (event: KeyboardEvent) => press(event);
    document.addEventListener("keydown", listen);
    return () => document.removeEventListener("keydown", listen);
  }, []);
};
