/*
 * Plots the points of getChartData as two lines over one axis of days, with inches on the right.
 * The ticks of both axes are worked out from the points before drawing. The points must not be
 * empty, since the legend and the tooltip read the year and the starting day from the first one;
 * RainfallTrendChart shows a note instead in that case.
 */
import { range } from "lodash-es";
import {
  CartesianGrid,
  Legend,
  Line,
  LineChart,
  ResponsiveContainer,
  Tooltip,
  XAxis,
  YAxis,
} from "recharts";
import { GreyColors, UIColors } from "@/components/ro-ru/colors";
import type { RainPoint } from "./getChartData";
import { RainTooltip } from "./RainTooltip";

const HEIGHT = 400;
const margin = { bottom: 5, left: 20, right: 30, top: 5 };
const tick = { fill: GreyColors.smoke60, fontSize: 12 };
const unit = {
  dx: 24,
  dy: -5,
  fill: GreyColors.smoke60,
  fontSize: 10,
  position: "insideTopRight",
  value: "INCHES",
} as const;

const legend = { paddingTop: 12 };
const line = { dot: false, isAnimationActive: false, strokeWidth: 2 } as const;

/** Every ten inches, up to the first line above all rain. */
const getTicks = (points: RainPoint[]) => {
  // Days without an observation have no sum, and undefined would turn the maximum into NaN, so
  // they count as 0.
  const highest = Math.max(...points.map(({ cummAverage, sum = 0 }) => Math.max(cummAverage, sum)));
  // The 1 is added because range leaves out its end. A highest total of 23.4 gives range(0, 31,
  // 10), so 0, 10, 20 and 30; exactly 30 gives the same ticks.
  return range(0, Math.ceil(highest / 10) * 10 + 1, 10);
};
const nameMonth = (date: string) => date.slice(0, 3).toUpperCase();

/** Two running totals: this year's rain up to its last observation, and what is usual. */
export const RainLines = ({ points }: { points: RainPoint[] }) => {
  const ticks = getTicks(points);
  // One tick on each 15th puts a month's name under its middle. Ticks must equal the date texts of
  // the points, which nameMonth then shortens: "March 15th" becomes "MAR".
  const monthMiddles = points.filter(({ rawDate }) => rawDate.getDate() === 15);
  return (
    <ResponsiveContainer height={HEIGHT} width="100%">
      <LineChart data={points} margin={margin}>
        <CartesianGrid strokeDasharray="3 3" vertical={false} />
        <XAxis
          axisLine={false}
          dataKey="date"
          interval="preserveStart"
          tick={tick}
          tickFormatter={nameMonth}
          tickLine={false}
          tickMargin={10}
          ticks={monthMiddles.map(({ date }) => date)}
        />
        <YAxis
          axisLine={false}
          domain={[0, ticks[ticks.length - 1]]}
          label={unit}
          orientation="right"
          tick={tick}
          tickLine={false}
          ticks={ticks}
          width={46}
        />
        <Tooltip
          content={({ payload }) =>
            payload?.length ? (
              <RainTooltip point={payload[0].payload} start={points[0].rawDate} />
            ) : null
          }
        />
        <Legend iconSize={24} iconType="plainline" wrapperStyle={legend} />
        <Line
          {...line}
          dataKey="cummAverage"
          name="10-year average"
          stroke={UIColors.black}
          strokeDasharray="4 4"
        />
        <Line
          {...line}
          dataKey="sum"
          name={`${points[0].rawDate.getFullYear()} cumulative`}
          stroke={UIColors.blue}
        />
      </LineChart>
    </ResponsiveContainer>
  );
};
