/*
 * Draws a day as two rectangles inside the bar that recharts has laid out. The bar spans the day's
 * low to its high, so y is the pixel of the high and every other price is measured down from
 * there.
 */
import type { BarShapeProps } from "recharts";
import { UIColors } from "@/components/ro-ru/colors";
import type { PriceRecord } from "./PriceRecord";

const WIDEST_BODY = 11;
const WIDEST_WICK = 1;
/**
 * Keeps a thin line in sight when a day closes where it opened.
 */
const LOWEST_BODY = 1;
const FALLING = "#8B0000";

/** A day's prices: the wick from the lowest to the highest, the body between opening and close. */
export const Candle = ({ height, payload, width, x, y }: BarShapeProps) => {
  const { close, high, low, open }: PriceRecord = payload;
  // With a low of 4.40, a high of 4.60 and a height of 40, a difference of 0.05 takes 10 pixels. A
  // day with a single price has no range to divide by and gets 0.
  const toPixels = (difference: number) => (high > low ? (height * difference) / (high - low) : 0);
  const bodyWidth = Math.min(width, WIDEST_BODY);
  const wickWidth = Math.min(width, WIDEST_WICK);
  const middle = x + width / 2;
  return (
    <g>
      <rect
        fill={UIColors.light}
        height={height}
        width={wickWidth}
        x={middle - wickWidth / 2}
        y={y}
      />
      <rect
        fill={open > close ? FALLING : UIColors.green}
        height={Math.max(toPixels(Math.abs(open - close)), LOWEST_BODY)}
        rx={2.5}
        width={bodyWidth}
        x={middle - bodyWidth / 2}
        y={y + toPixels(high - Math.max(open, close))}
      />
    </g>
  );
};
