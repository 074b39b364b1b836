import { useEffect } from "react";

/** What can take the focus in place of something it held, from the nearest on. */
const getPlacesAround = (element: Element): HTMLElement[] => {
  const place = element.parentElement?.closest<HTMLElement>("[tabindex]");
  return place ? [place, ...getPlacesAround(place)] : [];
};

/**
 * Moves the focus to the nearest place left when what had it is deleted, at last to the page. Otherwise
 * people who use keys or a screen reader would start at the top of the menus again.
 */
export const useFocusRescue = () =>
  useEffect(() => {
    let places: HTMLElement[] = [];
    const remember = ({ target }: FocusEvent) => {
      if (!(target instanceof Element)) return;
      // A dialog isn't part of the page that it closes to.
      const page = document.getElementById("main") ?? [];
      places = getPlacesAround(target).concat(page);
    };
    // A press beside everything takes the focus away on purpose.
    const forget = () => {
      places = [];
    };
    const rescue = () => {
      if (document.activeElement !== document.body) return;
      places.find(({ isConnected }) => isConnected)?.focus({ preventScroll: true });
    };

    const observer = new MutationObserver(rescue);
    observer.observe(document.body, { childList: true, subtree: true });
    document.addEventListener("focusin", remember);
    document.addEventListener("pointerdown", forget, true);
    return () => {
      observer.disconnect();
      document.removeEventListener("focusin", remember);
      document.removeEventListener("pointerdown", forget, true);
    };
  }, []);
