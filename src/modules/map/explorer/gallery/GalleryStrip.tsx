/*
 * Scrolls a row of buttons sideways and tells the two arrows whether anything is left on their
 * side. Scrolling, resizing and the first effect all lead to `measure`, which reads the element
 * and sets both flags. An arrow's click only moves `scrollLeft`; the scroll event that follows
 * brings the flags up to date.
 */
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from "react";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { EXPLORER_GALLERY_SCROLL } from "@/lib/metrics";
import { ArrowButton } from "./ArrowButton";

/**
 * `strip` must stay positioned: that makes it the `offsetParent` of the layer buttons, which
 * scroll it to bring themselves to the middle.
 */
const styles = kitStyleSheet.create({
  frame: { position: "relative" },
  strip: {
    overflowX: "auto",
    position: "relative",
    scrollBehavior: "smooth",
    scrollbarWidth: "none",
    "::-webkit-scrollbar": { display: "none" },
    "@media (prefers-reduced-motion)": { scrollBehavior: "auto" },
  },
  /** The first and the last button can leave the arrows' place. */
  buttons: {
    display: "inline-flex",
    padding: "0 6rem",
    "@media (max-width: 40em)": { padding: "0 3rem" },
  },
});

/** Buttons in one line, which is scrolled by hand or by the arrows over its ends. */
export const GalleryStrip = ({ children }: { children: ReactNode }) => {
  const strip = useRef<HTMLDivElement>(null);
  // Both arrows start dimmed until the first measurement after mounting.
  const [disableLeft, setDisableLeft] = useState(true);
  const [disableRight, setDisableRight] = useState(true);

  const measure = () => {
    if (!strip.current) return;
    // With a content width of 1000 and a visible width of 600, the right end counts as reached
    // from 399 on.
    const { clientWidth, scrollLeft, scrollWidth } = strip.current;
    setDisableLeft(scrollLeft <= 0);
    // A browser may stop a part of a pixel before the end.
    setDisableRight(scrollLeft >= scrollWidth - clientWidth - 1);
  };
  const onResize = useEffectEvent(measure);
  useEffect(() => {
    const listen = () => onResize();
    listen();
    window.addEventListener("resize", listen);
    return () => window.removeEventListener("resize", listen);
  }, []);

  const turn = (direction: "newer" | "older") => {
    EXPLORER_GALLERY_SCROLL.track({ direction });
    if (!strip.current) return;
    // One turn moves by the visible width; the browser stops it at the ends.
    const { clientWidth } = strip.current;
    strip.current.scrollLeft += direction === "newer" ? clientWidth : -clientWidth;
  };

  const { css } = kitStyleSheet;
  return (
    <div className={css(styles.frame)}>
      <div ref={strip} className={css(styles.strip)} onScroll={measure}>
        <div className={css(styles.buttons)}>{children}</div>
      </div>
      <ArrowButton isAtEnd={disableLeft} onClick={() => turn("older")} side="left" />
      <ArrowButton isAtEnd={disableRight} onClick={() => turn("newer")} side="right" />
    </div>
  );
};
