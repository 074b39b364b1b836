import { useEffect, useEffectEvent, useState } from "react";

interface PopoverStateOptions {
  /** Clicks inside the panel leave it open. */
  persist?: boolean;
  onClose?: () => void;
}

const isInsideContent = (event: MouseEvent) =>
  // The path, not the tree: the click may have removed what was clicked.
  event.composedPath().some((place) => place instanceof Element && place.id === "popover-content");

/** Whether a popover is shown. The next click that reaches the document closes it. */
export const usePopoverState = ({ persist, onClose }: PopoverStateOptions) => {
  const [isShown, setShown] = useState(false);

  const close = () => {
    setShown(false);
    onClose?.();
  };

  const closeOnClick = useEffectEvent((event: MouseEvent) => {
    if (!(persist && isInsideContent(event))) close();
  });

  useEffect(() => {
    if (!isShown) return;
    const closer = (event: MouseEvent) => closeOnClick(event);
    document.addEventListener("click", closer);
    return () => document.removeEventListener("click", closer);
  }, [isShown]);

  // Shown only when this click has reached the document, or it would close the panel at once.
  const open = () => {
    if (!isShown) document.addEventListener("click", () => setShown(true), { once: true });
  };

  return { isShown, open, close };
};
