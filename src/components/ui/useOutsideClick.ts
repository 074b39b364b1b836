import { type RefObject, useEffect, useEffectEvent } from "react";

/** Tells of each click that hits none of these elements. */
export const useOutsideClick = (
  elements: readonly RefObject<HTMLElement | null>[],
  onClick: () => void,
): void => {
  const tell = useEffectEvent((event: MouseEvent) => {
    // The path, not the tree: the click may have removed what was clicked.
    const path = event.composedPath();
    if (!elements.some(({ current }) => current && path.includes(current))) onClick();
  });
  useEffect(() => {
    const listener = (event: MouseEvent) => tell(event);
    document.addEventListener("click", listener);
    return () => document.removeEventListener("click", listener);
  }, []);
};
