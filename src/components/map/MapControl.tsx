/*
 * Lays a full-width row over the map at its top, bottom or middle, positioned against the nearest
 * positioned ancestor.
 */
import { cx } from "@emotion/css";
import type { CSSProperties, ReactNode } from "react";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

/**
 * The middle row stretches from top to bottom, so without pointerEvents "none" it would keep drags
 * and clicks from the map. Controls inside must set "auto" again.
 */
const styles = kitStyleSheet.create({
  control: {
    boxSizing: "border-box",
    display: "flex",
    flexWrap: "wrap",
    left: 0,
    pointerEvents: "none",
    position: "absolute",
    width: "100%",
    zIndex: 1,
  },
  top: { alignItems: "flex-start", top: 0 },
  bottom: { alignItems: "flex-end", bottom: 0 },
  middle: { alignItems: "center", bottom: 0, top: 0 },
});

interface MapControlProps {
  position: "top" | "bottom" | "middle";
  /** The space inside. */
  p?: string;
  /**
   * Spread after the padding, so a padding given here wins over p.
   */
  style?: CSSProperties;
  className?: string;
  children?: ReactNode;
}

/** A row of controls over the map. The pointer passes between those that take it themselves. */
export const MapControl = ({
  position,
  p = "1rem",
  style,
  className,
  children,
}: MapControlProps) => (
  <div
    className={cx("row", kitStyleSheet.css(styles.control, styles[position]), className)}
    style={{ padding: p, ...style }}
  >
    {children}
  </div>
);
