import { type SyntheticEvent, useEffect, useEffectEvent, useRef, useState } from "react";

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
  const openingClick = useRef<Event>(null);

  const close = () => {
    setShown(false);
    onClose?.();
  };

  const closeOnClick = useEffectEvent((event: MouseEvent) => {
    // React draws before the click that opened the panel has reached the document.
    if (event === openingClick.current || (persist && isInsideContent(event))) return;
    close();
  });

  useEffect(() => {
    if (!isShown) return;
    const closer = (event: MouseEvent) => closeOnClick(event);
    document.addEventListener("click", closer);
    return () => document.removeEventListener("click", closer);
  }, [isShown]);

  const open = ({ nativeEvent }: SyntheticEvent) => {
    if (isShown) return;
    openingClick.current = nativeEvent;
    setShown(true);
  };

  return { isShown, open, close };
};
