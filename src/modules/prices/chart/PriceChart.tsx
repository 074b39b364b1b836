/*
 * Builds the axes, the grid and the tooltip that the line and candlestick charts share, while each
 * of them passes its own recharts element as children. One history feeds the drawing, the price
 * ticks and the tooltip. The timestamp ties them together: it is the key of the day axis, and the
 * tooltip uses it as a label to find the record again.
 */
import dayjs from "dayjs";
import type { ReactNode } from "react";
import {
  CartesianGrid,
  ComposedChart,
  ResponsiveContainer,
  Tooltip,
  type TooltipProps,
  XAxis,
  YAxis,
} from "recharts";
import { GreyColors, UIColors } from "@/components/ro-ru/colors";
import { SecondStep } from "@/components/ro-ru/loading";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { currency } from "@/lib/marketing-format";
import { FuturesContractHistoryTooltipContent } from "./FuturesContractHistoryTooltipContent";
import { getPriceTicks } from "./getPriceTicks";
import type { PriceRecord } from "./PriceRecord";
import type { ChartView } from "./useChartChoices";

interface PriceChartProps {
  /** What is drawn for each day. */
  children: ReactNode;
  /**
   * Left out, it gives the default cursor of recharts; the candlestick chart passes false to have
   * none.
   */
  cursor?: TooltipProps["cursor"];
  /**
   * Each day needs a timestamp of its own, as the tooltip takes the first record that matches. The
   * prices that getRange picks from these days set the ticks: from 4.12 to 4.58 they fall on 4.20,
   * 4.30, 4.40 and 4.50, since 10 cents is the smallest step that divides the range into fewer
   * than six.
   */
  history: readonly PriceRecord[];
  /** The lowest and the highest price of a day that are drawn. */
  getRange: (day: PriceRecord) => readonly number[];
  /**
   * Only the tooltip reads this; what is drawn depends on children.
   */
  type: ChartView;
}

const margin = { bottom: 5, top: 5 };
const tick = { fill: UIColors.quiet, fontSize: 12 };

/**
 * ResponsiveContainer takes its size from its parent, so without a height here the chart would
 * have none. In a window 1000 pixels wide 28vw comes to 280, and the clamp keeps it between 250
 * and 360.
 */
const { frame } = kitStyleSheet.create({
  frame: {
    height: "clamp(250px, 28vw, 360px)",
    // The pointer shows the day; a frame around the whole chart tells nothing.
    "& *": { outline: "none" },
    // It is drawn as wide as the window was, and paper may be narrower.
    "@media print": {
      height: "auto",
      "& .recharts-responsive-container > div": {
        height: "auto !important",
        width: "auto !important",
      },
      "& .recharts-wrapper, & .recharts-wrapper > svg": {
        height: "auto !important",
        maxHeight: 210,
        maxWidth: "100%",
      },
    },
  },
});

/**
 * Names a day on the axis, such as "MAR 05". The year is left out, so only the tooltip tells it.
 */
const nameDay = (timestamp: string) => dayjs(timestamp).format("MMM DD").toUpperCase();

/** The frame of both price charts: days from left to right, prices at the right. */
export const PriceChart = ({ children, cursor, getRange, history, type }: PriceChartProps) => (
  <div className={kitStyleSheet.css(frame)}>
    <SecondStep>
      <ResponsiveContainer>
        <ComposedChart data={[...history]} margin={margin}>
          <CartesianGrid stroke={GreyColors.smoke91} strokeDasharray="3 3" vertical={false} />
          <XAxis
            axisLine={{ stroke: GreyColors.smoke91 }}
            dataKey="priceTimestamp"
            minTickGap={24}
            tick={tick}
            tickFormatter={nameDay}
            tickLine={false}
            tickMargin={10}
          />
          <YAxis
            axisLine={false}
            domain={["dataMin", "dataMax"]}
            orientation="right"
            tick={tick}
            tickFormatter={(price: number) => currency(price)}
            tickLine={false}
            ticks={getPriceTicks(history.flatMap(getRange))}
            width={50}
          />
          <Tooltip
            content={({ active, label }) => (
              <FuturesContractHistoryTooltipContent
                contentType={type}
                record={
                  active
                    ? history.find(({ priceTimestamp }) => priceTimestamp === label)
                    : undefined
                }
              />
            )}
            cursor={cursor}
            isAnimationActive={false}
          />
          {children}
        </ComposedChart>
      </ResponsiveContainer>
    </SecondStep>
  </div>
);
