import type { ComponentPropsWithRef } from "react";
import { withOwnClicks } from "@/components/ro-ru/clickable";
import { GreyColors, UIColors } from "@/components/ro-ru/colors";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

const HEIGHT = 20;
const WIDTH = 36;

const styles = kitStyleSheet.create({
  frame: { display: "inline-flex", verticalAlign: "middle" },
  track: {
    appearance: "none",
    boxSizing: "border-box",
    flexShrink: 0,
    width: WIDTH,
    height: HEIGHT,
    margin: 0,
    padding: 2,
    backgroundColor: GreyColors.smoke70,
    border: "none",
    borderRadius: HEIGHT,
    cursor: "pointer",
    // On paper nothing else tells whether it is on.
    printColorAdjust: "exact",
    transition: "background-color 150ms",
    ":before": {
      content: '""',
      display: "block",
      width: HEIGHT - 4,
      height: HEIGHT - 4,
      backgroundColor: UIColors.white,
      borderRadius: "50%",
      transition: "transform 150ms",
    },
    ":checked": { backgroundColor: UIColors.primary },
    ":checked:before": { transform: `translateX(${WIDTH - HEIGHT}px)` },
    ":disabled": { cursor: "default", opacity: 0.5 },
    ":focus-visible": { outline: `2px solid ${UIColors.primary}`, outlineOffset: 2 },
  },
});

/** A switch that is on or off. A row around it doesn't hear its clicks. */
export const Toggle = (props: Omit<ComponentPropsWithRef<"input">, "className" | "type">) => (
  <span {...withOwnClicks} className={kitStyleSheet.css(styles.frame)}>
    {/* biome-ignore lint/a11y/useAriaPropsForRole: a checkbox tells its state by itself */}
    <input {...props} className={kitStyleSheet.css(styles.track)} role="switch" type="checkbox" />
  </span>
);
