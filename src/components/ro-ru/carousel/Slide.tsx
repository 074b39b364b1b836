/*
 * Draws one list item of a strip, sized by the nearest `SlideSizeContext`. Outside a carousel the
 * context's default applies: full width, at 100 to 125.
 */
import { cx } from "@emotion/css";
import { type ReactNode, useContext } from "react";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { SlideSizeContext } from "./slideSizeContext";

interface SlideProps {
  children?: ReactNode;
  className?: string;
  /** The slide's position in its strip. */
  index: number;
  innerClassName?: string;
}

/**
 * Shrinking is off because the flex row would otherwise squeeze the slides to fit, leaving nothing
 * to scroll.
 */
const styles = kitStyleSheet.create({
  slide: { flexShrink: 0, listStyle: "none", position: "relative", scrollSnapAlign: "start" },
  inner: { height: "100%", overflow: "hidden", width: "100%" },
});

export const Slide = ({ children, className, index, innerClassName }: SlideProps) => {
  const size = useContext(SlideSizeContext);
  const { css } = kitStyleSheet;
  return (
    <li className={cx(css(styles.slide), className)} data-index={index} style={size}>
      <div className={cx(css(styles.inner), innerClassName)}>{children}</div>
    </li>
  );
};
