import type { ComponentProps } from "react";
import { UIColors } from "@/components/ro-ru/colors";

interface CropHeadingIconProps extends ComponentProps<"svg"> {
  borderColor: string;
  /** From left to right. */
  fillColors: readonly string[];
}

/** A colour key: a disc for each colour, the first one on top. */
export const CropHeadingIcon = ({
  borderColor,
  fillColors,
  ...attributes
}: CropHeadingIconProps) => (
  <svg aria-hidden height={12} width={6 * fillColors.length + 6} {...attributes}>
    {fillColors
      .map((color, index) => (
        <g key={color}>
          {index < fillColors.length - 1 && (
            <circle cx={6 * index + 9} cy={6} fill={UIColors.white} r={5} />
          )}
          <circle cx={6 * index + 6} cy={6} fill={color} r={5} stroke={borderColor} />
        </g>
      ))
      .reverse()}
  </svg>
);
