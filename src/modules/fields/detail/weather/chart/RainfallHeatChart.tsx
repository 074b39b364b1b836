/*
 * Draws a year of rain or heat, either as two lines of running totals or as bars of single days.
 * getChartRows makes one row for a day, and the same rows feed the axis, the lines or bars, the
 * tooltip and the selection. Dragging with the mouse gives a range of two dates, which is shaded
 * and labelled with the sums from getRangeSums. Dates stay text such as "2024-04-15" all the way,
 * so they serve as places on the axis and can be compared as they are.
 */
import dayjs from "dayjs";
import { useMemo } from "react";
import {
  Bar,
  CartesianGrid,
  ComposedChart,
  Legend,
  Line,
  ReferenceArea,
  ReferenceLine,
  ResponsiveContainer,
  Tooltip,
  XAxis,
  YAxis,
} from "recharts";
import type { WeatherAspect } from "@/components/field/weather";
import { GreyColors, UIColors } from "@/components/ro-ru/colors";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { toLocalDay } from "@/lib/toLocalDay";
import { aspectTexts } from "../aspectTexts";
import type { ChartData, ChartPeriod, ChartRow, ChartType } from "./ChartRow";
import { DayTooltip } from "./DayTooltip";
import { getChartRows } from "./getChartRows";
import { getRangeSums } from "./getRangeSums";
import { ReferenceAreaLabel } from "./ReferenceAreaLabel";
import { useDaySelection } from "./useDaySelection";

interface RainfallHeatChartProps {
  aspect: WeatherAspect;
  data: ChartData;
  period: ChartPeriod;
  type: ChartType;
  year: number;
}

/** The library draws lines at 400. */
const aboveData = 500;
const margin = { bottom: 5, left: 5, right: 5, top: 20 };
const tick = { fill: UIColors.light, fontSize: 12 };
const line = { dot: false, isAnimationActive: false, strokeWidth: 2 } as const;
/**
 * The common stackId puts both bars of a day in the same place. As a day has a value in just one
 * of them, it looks like a single bar that changes its colour; without the stack each bar would
 * get only half the room.
 */
const bar = { isAnimationActive: false, maxBarSize: 14, stackId: "day" } as const;
const plantingLabel = {
  fill: UIColors.light,
  fontSize: 11,
  position: "insideTopLeft",
  value: "PLANTING",
} as const;

const { chart } = kitStyleSheet.create({
  // The pointer shows the day; a frame around the whole chart tells nothing.
  chart: { cursor: "crosshair", userSelect: "none", "& *": { outline: "none" } },
});

const nameMonth = (date: string) => dayjs(date).format("MMM");
/**
 * One tick on the 15th puts the month's name near the middle of its days. When the rows begin on
 * April 25, the first month named is May.
 */
const isMidMonth = ({ date }: ChartRow) => date.endsWith("-15");

/** A year's rain or heat beside what is usual. Going over some days with the mouse sums them up. */
export const RainfallHeatChart = ({ aspect, data, period, type, year }: RainfallHeatChartProps) => {
  // The selection is tied to this very array. Without the memo each render would make a new one,
  // and a range would be dropped as soon as it was drawn. For the same reason the caller has to
  // keep data the same object between renders.
  const rows = useMemo(() => getChartRows(data, period, year), [data, period, year]);
  const { handlers, range } = useDaySelection(rows);
  const { plantingDate } = data;
  const { color } = aspectTexts[aspect];
  // False when the planting date is missing, lies in another year or falls on February 29, as no
  // row has that date. The line is then left out, since the axis has no place for it.
  const isPlantingShown = rows.some(({ date }) => date === plantingDate);
  // The planting day itself does not count as growing yet: with a planting on "2024-04-15" that
  // day's bar is grey, and the one of "2024-04-16" has the aspect's colour. Without a planting
  // date all bars are grey.
  const isGrowing = ({ date }: ChartRow) => Boolean(plantingDate) && date > (plantingDate ?? "");

  // The two functions of the value axis widen it to whole numbers, so data from 0.2 to 3.4 gets an
  // axis from 0 to 4. The range may run backwards when the user drags to the left; the area takes
  // its ends as they come, and getRangeSums puts them in order for the label.
  return (
    <ResponsiveContainer height={460} width="100%">
      <ComposedChart {...handlers} data={rows} margin={margin} className={kitStyleSheet.css(chart)}>
        <CartesianGrid stroke={GreyColors.smoke90} strokeDasharray="3 3" vertical={false} />
        <XAxis
          dataKey="date"
          // A phone has no room for all months.
          interval="equidistantPreserveStart"
          tick={tick}
          tickFormatter={nameMonth}
          tickLine={false}
          tickMargin={10}
          ticks={rows.filter(isMidMonth).map(({ date }) => date)}
        />
        <YAxis
          axisLine={false}
          domain={[Math.floor, Math.ceil]}
          orientation="right"
          tick={tick}
          tickLine={false}
          width={46}
        />
        <Tooltip
          content={({ active, label }) =>
            active && label !== undefined ? (
              <DayTooltip
                aspect={aspect}
                date={String(label)}
                period={period}
                plantingDate={plantingDate}
                rows={rows}
                type={type}
              />
            ) : null
          }
          isAnimationActive={false}
          position={type === "cumulative" ? { y: 0 } : undefined}
        />
        {type === "cumulative" ? (
          <>
            <Legend
              iconSize={24}
              iconType="plainline"
              // In the order of the lines, not of their names.
              itemSorter={null}
              wrapperStyle={{ paddingTop: 12 }}
            />
            <Line {...line} dataKey="sum" name={`${year} cumulative`} stroke={color} />
            <Line
              {...line}
              dataKey="cumAverage"
              name="10-year average"
              stroke={UIColors.medium}
              strokeDasharray="4 4"
              strokeOpacity={0.5}
            />
          </>
        ) : (
          <>
            <Bar
              {...bar}
              dataKey={(row: ChartRow) => (isGrowing(row) ? undefined : row.amount)}
              fill={UIColors.medium}
            />
            <Bar
              {...bar}
              dataKey={(row: ChartRow) => (isGrowing(row) ? row.amount : undefined)}
              fill={color}
            />
          </>
        )}
        {isPlantingShown && (
          <ReferenceLine
            label={plantingLabel}
            stroke={UIColors.light}
            strokeDasharray="3 3"
            x={plantingDate}
          />
        )}
        {range && (
          <ReferenceArea
            fill={UIColors.lightest}
            fillOpacity={0.25}
            label={
              <ReferenceAreaLabel
                aspect={aspect}
                sums={getRangeSums(rows, range, toLocalDay(new Date()))}
              />
            }
            x1={range[0]}
            x2={range[1]}
            zIndex={aboveData}
          />
        )}
      </ComposedChart>
    </ResponsiveContainer>
  );
};
