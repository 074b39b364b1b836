import type { Ref } from "react";
import { kitStyleSheet, type StyleRule } from "@/components/ro-ru/styles/kitStyleSheet";
import { ARROW_SIZE, BACKGROUND_COLOR, BORDER_COLOR } from "./popoverStyles";

const beyondEdge = "calc(100% + 1px)";
const insideSide = (side: string) => `[data-side="${side}"] &`;

/** A triangle with its base on the panel's edge, for whichever side the panel stands on. */
const triangle = (color: string): StyleRule => ({
  border: `${ARROW_SIZE}px solid transparent`,
  position: "absolute",
  [insideSide("top")]: { borderTopColor: color },
  [insideSide("bottom")]: { borderBottomColor: color },
  [insideSide("left")]: { borderLeftColor: color },
  [insideSide("right")]: { borderRightColor: color },
});

const styles = kitStyleSheet.create({
  arrow: {
    height: 2 * ARROW_SIZE,
    pointerEvents: "none",
    position: "absolute",
    width: 2 * ARROW_SIZE,
    [insideSide("top")]: { top: beyondEdge },
    [insideSide("bottom")]: { bottom: beyondEdge },
    [insideSide("left")]: { left: beyondEdge },
    [insideSide("right")]: { right: beyondEdge },
  },
  outline: triangle(BORDER_COLOR),
  // Nearer to the panel, so that the outline shows as a thin rim.
  fill: {
    ...triangle(BACKGROUND_COLOR),
    [insideSide("top")]: { borderTopColor: BACKGROUND_COLOR, top: -2 },
    [insideSide("bottom")]: { borderBottomColor: BACKGROUND_COLOR, top: 2 },
    [insideSide("left")]: { borderLeftColor: BACKGROUND_COLOR, left: -1 },
    [insideSide("right")]: { borderRightColor: BACKGROUND_COLOR, left: 1 },
  },
});

/** Points from a floating panel at its trigger. */
export const PopoverArrow = ({ ref }: { ref?: Ref<HTMLDivElement> }) => (
  <div ref={ref} className={kitStyleSheet.css(styles.arrow)} aria-hidden>
    <span className={kitStyleSheet.css(styles.outline)} />
    <span className={kitStyleSheet.css(styles.fill)} />
  </div>
);
