import { type RefObject, useLayoutEffect } from "react";

const property = "--primary-banner-height";

/** Tells the whole page that a banner is shown and how high it is, so that menus start below it. */
export const useBannerHeight = (strip: RefObject<HTMLElement | null>): void => {
  useLayoutEffect(() => {
    const { body } = document;
    const observer = new ResizeObserver(() =>
      body.style.setProperty(property, `${strip.current?.offsetHeight ?? 0}px`),
    );
    if (strip.current) observer.observe(strip.current);
    body.classList.add("withPrimaryBanner");
    return () => {
      observer.disconnect();
      body.classList.remove("withPrimaryBanner");
      body.style.removeProperty(property);
    };
  }, [strip]);
};
