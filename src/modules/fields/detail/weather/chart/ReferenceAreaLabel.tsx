/*
 * Writes the sums of the selected days as SVG texts into the shaded area. The chart gives the
 * aspect and the sums, and the charting library adds viewBox, the place and size of the area, when
 * it draws the label. The whole group is moved there once, and its texts then stand at fixed
 * heights around that point.
 */
import dayjs from "dayjs";
import type { WeatherAspect } from "@/components/field/weather";
import { UIColors } from "@/components/ro-ru/colors";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { writeDecimals } from "@/lib/decimal";
import type { getRangeSums } from "./getRangeSums";
import "../../../first-field/registerOrdinals";
import { formatWithUnit } from "./formatWithUnit";

interface ReferenceAreaLabelProps {
  aspect: WeatherAspect;
  sums: ReturnType<typeof getRangeSums>;
  viewBox?: { height?: number; width?: number; x?: number; y?: number };
}

// A white rim keeps the texts readable on bars and lines.
const { label } = kitStyleSheet.create({
  label: {
    paintOrder: "stroke",
    pointerEvents: "none",
    stroke: UIColors.white,
    strokeLinejoin: "round",
    strokeWidth: 5,
    userSelect: "none",
  },
});

/**
 * Gives "Apr 15th". The "Do" is not part of dayjs itself but of its advancedFormat plugin, which
 * has to be registered before this runs.
 */
const nameDay = (day: string) => dayjs(day).format("MMM Do");

/** The sums of the days that the user has gone over, in the midst of these days. */
export const ReferenceAreaLabel = ({ aspect, sums, viewBox = {} }: ReferenceAreaLabelProps) => {
  // The chart creates the element without a viewBox, and the zeros keep the transform made of
  // numbers until there is one.
  const { height = 0, width = 0, x = 0, y = 0 } = viewBox;
  const { average, first, last, thisYear } = sums;
  // A sum of 0 is a figure too, so only undefined counts as missing. The average then moves up
  // into the free place, from 30 to -16.
  const hasThisYear = thisYear !== undefined;
  const format = (sum: number) => formatWithUnit(writeDecimals(sum, 2), aspect);
  return (
    <g
      className={kitStyleSheet.css(label)}
      transform={`translate(${x + width / 3.333} ${y + height / 2})`}
    >
      <text fill={UIColors.medium} fontSize={14} y={-46}>
        {nameDay(first)} - {nameDay(last)}
      </text>
      {hasThisYear && (
        <>
          <text fill={UIColors.dark} fontSize={20} y={-16}>
            {format(thisYear)}
          </text>
          <text fill={UIColors.dark} fontSize={12}>
            THIS YEAR
          </text>
        </>
      )}
      <text fill={UIColors.medium} fontSize={20} y={hasThisYear ? 30 : -16}>
        {format(average)}
      </text>
      <text fill={UIColors.medium} fontSize={12} y={hasThisYear ? 46 : 0}>
        10 YEAR AVERAGE
      </text>
    </g>
  );
};
