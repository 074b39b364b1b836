import { UIColors } from "@/components/ro-ru/colors";
import { type BarType, getBarStyles } from "./getBarStyles";

interface IndependentProgressBarProps {
  color: string;
  type?: BarType;
  /** Percent of the track, from its left end. */
  width?: number;
}

/** A fill of a progress bar. */
export const IndependentProgressBar = ({ color, type, width = 0 }: IndependentProgressBarProps) => {
  const { height, radius } = getBarStyles(type);
  return (
    <rect
      x={1}
      y={1}
      width={`${width}%`}
      height={height}
      rx={radius}
      fill={color}
      stroke={UIColors.white}
    />
  );
};
