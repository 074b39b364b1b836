/*
 * Wraps cells in a flex row and joins the caller's `className` after its own styles. Children stay
 * on one line, centred vertically, until the `largeText` query applies, when they may wrap instead
 * of being squeezed.
 */
import { cx } from "@emotion/css";
import type { ReactNode } from "react";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { largeText } from "@/components/ro-ru/styles/mediaQueries";

interface CellRowProps {
  className?: string;
  children?: ReactNode;
}

const { row } = kitStyleSheet.create({
  row: {
    display: "flex",
    alignItems: "center",
    justifyContent: "space-between",
    lineHeight: "2em",
    [largeText]: { flexWrap: "wrap" },
  },
});

/** A line of cells that share its width. */
export const CellRow = ({ children, className }: CellRowProps) => (
  <div className={cx(kitStyleSheet.css(row), className)}>{children}</div>
);
