/*
 * Renders the box beside the pointer on the chart: the day, and below it the figures that suit the
 * chart's type. The day's row is found by its date, getDayFigures turns it into the figures to
 * tell, and formatWithUnit adds the unit. A daily chart tells the amount and then the sum, a
 * cumulative one the sum and then the average.
 */
import dayjs from "dayjs";
import type { WeatherAspect } from "@/components/field/weather";
import { UIColors } from "@/components/ro-ru/colors";
import { BorderRadius, Borders, Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { writeDecimals } from "@/lib/decimal";
import { formatDay } from "@/lib/format";
import "../../../first-field/registerOrdinals";
import { aspectTexts } from "../aspectTexts";
import type { ChartPeriod, ChartRow, ChartType } from "./ChartRow";
import { formatWithUnit } from "./formatWithUnit";
import { getDayFigures } from "./getDayFigures";

interface DayTooltipProps {
  aspect: WeatherAspect;
  date: string;
  period: ChartPeriod;
  plantingDate?: string;
  rows: readonly ChartRow[];
  type: ChartType;
}

const styles = kitStyleSheet.create({
  tip: {
    backgroundColor: "rgba(255, 255, 255, 0.92)",
    border: Borders.regular,
    borderRadius: BorderRadius.medium,
    padding: Spacing.small,
  },
  amount: { fontSize: Typography.sizes.xxl, lineHeight: 1.2, marginTop: Spacing.xsmall },
  caption: { color: UIColors.medium, fontVariant: "all-small-caps", letterSpacing: "0.04em" },
});

/** The figures of the day under the pointer. */
export const DayTooltip = ({ date, rows, type, ...options }: DayTooltipProps) => {
  const row = rows.find((row) => row.date === date);
  // An amount of 0 is a reading and gets its box. A day without a reading has nothing to tell
  // among the bars, but beside the lines it still has its average.
  if (!row || (type === "daily" && row.amount === undefined)) return null;

  const { aspect } = options;
  const { color } = aspectTexts[aspect];
  // A sum of 0 comes back as undefined, so the year in the date and the "Since" caption go away
  // together with the sum.
  const { amount, average, sum } = getDayFigures(row, rows, options);
  const { css } = kitStyleSheet;
  // The colour marks this year's main figure: the sum beside the lines, the amount beside the
  // bars.
  const sumColor = type === "cumulative" ? color : undefined;
  return (
    <div className={css(styles.tip)}>
      <div>{dayjs(date).format(sum ? "MMMM Do YYYY" : "MMMM Do")}</div>
      {type === "daily" && amount !== undefined && (
        <div className={css(styles.amount)} style={{ color }}>
          {formatWithUnit(amount, aspect)}
        </div>
      )}
      {sum !== undefined && (
        <>
          <div className={css(styles.amount)} style={{ color: sumColor }}>
            {formatWithUnit(sum, aspect)}
          </div>
          <div className={css(styles.caption)} style={{ color: sumColor }}>
            Since {formatDay(rows[0].date)}
          </div>
        </>
      )}
      {type === "cumulative" && (aspect === "rainfall" || average > 0) && (
        <>
          <div className={css(styles.amount)}>
            {formatWithUnit(aspect === "gdd" ? average : writeDecimals(average, 2), aspect)}
          </div>
          <div className={css(styles.caption)}>10 year YTD average</div>
        </>
      )}
    </div>
  );
};
