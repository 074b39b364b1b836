/*
 * Draws a decorative SVG that screen readers skip, so the control around it needs its own text;
 * other sizes scale the same drawing.
 */
import { cx } from "@emotion/css";

interface FilterIconProps {
  width?: number;
  height?: number;
  className?: string;
}

/** Three bars, each shorter than the one above. */
export const FilterIcon = ({ width = 16, height = 16, className }: FilterIconProps) => (
  <svg
    aria-hidden="true"
    className={cx("icon-root", className)}
    width={width}
    height={height}
    viewBox="0 0 18 12"
  >
    <path className="icon" fill="#000" d="M0 0h18v2H0zM3 5h12v2H3zM7 10h4v2H7z" />
  </svg>
);
