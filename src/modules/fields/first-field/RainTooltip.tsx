/*
 * Draws the box that RainLines shows for the day under the pointer. The usual total is there for
 * each day, while this year's total and its starting day appear only if the point has a sum. It
 * keeps no state and reads nothing but the point and the start date.
 */
import dayjs from "dayjs";
import { UIColors } from "@/components/ro-ru/colors";
import { Borders, Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { formatRain } from "@/lib/rainfall_events";
import type { RainPoint } from "./getChartData";

interface RainTooltipProps {
  point: RainPoint;
  /** The first day that is counted. */
  start: Date;
}

const styles = kitStyleSheet.create({
  tip: {
    backgroundColor: "rgba(255, 255, 255, 0.92)",
    border: Borders.regular,
    display: "grid",
    gap: Spacing.xsmall,
    padding: Spacing.small,
  },
  amount: { fontSize: Typography.sizes.xxl, lineHeight: 1.2 },
  caption: {
    color: UIColors.quiet,
    fontSize: Typography.sizes.lg,
    fontVariant: "all-small-caps",
    letterSpacing: "0.04em",
  },
  thisYear: { color: UIColors.blue },
});

/** The rain up to one day of the chart. */
export const RainTooltip = ({ point, start }: RainTooltipProps) => {
  const { date, rawDate, cummAverage, sum } = point;
  // Compared with undefined because a sum of 0 is a real observation: a dry January still shows
  // its total. Without a sum the year is left off the date too, as the average belongs to no
  // single year.
  const hasSum = sum !== undefined;
  const { css } = kitStyleSheet;
  return (
    <div className={css(styles.tip)}>
      <div>{hasSum ? `${date} ${rawDate.getFullYear()}` : date}</div>
      {hasSum && (
        <div className={css(styles.thisYear)}>
          <div className={css(styles.amount)}>{formatRain(sum)}</div>
          <div className={css(styles.caption, styles.thisYear)}>
            Since {dayjs(start).format("MMM D")}
          </div>
        </div>
      )}
      <div>
        <div className={css(styles.amount)}>{formatRain(cummAverage)}</div>
        <div className={css(styles.caption)}>10 year YTD average</div>
      </div>
    </div>
  );
};
