import type { ReactNode } from "react";
import { ColorPalette } from "@/components/ro-ru/colors";
import { type BarType, getBarStyles } from "./getBarStyles";

interface BaseProgressBarProps {
  /** The colour of what is not reached yet. */
  baseColor?: string;
  type?: BarType;
  /** The fills, the longest first: later ones cover the earlier. */
  children?: ReactNode;
}

/** The track of a progress bar, as wide as its place. */
export const BaseProgressBar = ({
  baseColor = ColorPalette["default-bar-background"],
  type,
  children,
}: BaseProgressBarProps) => {
  const { height, radius } = getBarStyles(type);
  return (
    <svg aria-hidden width="100%" height={height}>
      <rect x={1} y={1} width="99%" height={height} rx={radius} fill={baseColor} />
      {children}
    </svg>
  );
};
