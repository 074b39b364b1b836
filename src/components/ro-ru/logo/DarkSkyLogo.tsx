/*
 * Draws a small titled mark as inline SVG, filled with the colour of the text around it.
 */
import { cx } from "@emotion/css";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

/**
 * 18 by 24 pixels is 1.5 times the 12 by 16 viewBox, so the drawing fills its box.
 */
const styles = kitStyleSheet.create({
  mark: { display: "inline-block", width: "18px", height: "24px", fill: "currentColor" },
});

/** Names the source of a forecast: a drop with a bright crescent. */
export const DarkSkyLogo = ({ className }: { className?: string }) => (
  <svg
    className={cx(kitStyleSheet.css(styles.mark), className)}
    viewBox="0 0 12 16"
    preserveAspectRatio="xMidYMid meet"
  >
    <title>darksky</title>
    <path
      fillRule="evenodd"
      d="M6 0c3.6 4.1 6 7.2 6 10a6 6 0 0 1-12 0C0 7.2 2.4 4.1 6 0Zm.9 5.3a4.6 4.6 0 1 0 3 6.8 4.2 4.2 0 0 1-3-6.8Z"
    />
  </svg>
);
