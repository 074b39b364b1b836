/*
 * Draws hourly readings as a small SVG bar chart between a row of day names and a row of hours.
 * The SVG counts one unit per reading across and one unit for the highest amount, and is stretched
 * to the space it gets, so nothing has to be measured. The labels are HTML placed by percentage,
 * as text inside the stretched SVG would be distorted. A reading's index ties its bar to its
 * labels, so all parts must get the same readings in the same order.
 */
import dayjs from "dayjs";
import type { Last24Rainfall } from "@/collection/graphql/weather";
import { UIColors } from "@/components/ro-ru/colors";
import { Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

type Readings = Last24Rainfall["hourly"];

interface Label {
  /** Where the reading stands among the others. */
  index: number;
  text: string;
}

const styles = kitStyleSheet.create({
  chart: { containerType: "inline-size", display: "flex", flexDirection: "column", height: "100%" },
  bars: { display: "block", flex: 1, minHeight: 0, width: "100%" },
  axis: {
    color: UIColors.quiet,
    flex: "none",
    fontSize: Typography.sizes.xs,
    height: "0.75rem",
    lineHeight: "0.75rem",
    position: "relative",
  },
  label: { position: "absolute", transform: "translateX(-50%)", whiteSpace: "nowrap" },
  // On a narrow card all six hours would touch each other.
  hour: { "@container (max-width: 186px)": { ":nth-of-type(even)": { display: "none" } } },
});

/**
 * A day is named at the reading that ends at local midnight, with the day that begins there: the
 * hour from 11 PM on Tuesday gets WED.
 */
const labelDays = (readings: Readings): Label[] =>
  readings.flatMap(({ endTime }, index) => {
    const end = dayjs(endTime);
    return end.hour() === 0 ? { index, text: end.format("ddd").toUpperCase() } : [];
  });

/**
 * Readings that end at 12, 4 or 8 o'clock get a label, which makes six for 24 hours in a row.
 */
const labelHours = (readings: Readings): Label[] =>
  readings.flatMap(({ endTime }, index) => {
    const end = dayjs(endTime);
    return end.hour() % 4 === 0 ? { index, text: end.format("h A") } : [];
  });

/** One path for all bars: hundreds of these charts stand in a list. */
const drawBars = (readings: Readings, highest: number) =>
  readings
    .map(({ amount }, index) => ({ left: index + 0.1, height: amount / highest }))
    .filter(({ height }) => height > 0)
    .map(({ left, height }) => `M${left} 1v${-height}h.8v${height}z`)
    .join("");

interface AxisProps {
  labels: Label[];
  count: number;
  className: string;
}

/**
 * The added half puts the label at the middle of its bar: of 24 readings, index 11 lands at 11.5 /
 * 24, about 47.9%. The label style then moves the text back by half its own width.
 */
const Axis = ({ labels, count, className }: AxisProps) => (
  <div className={kitStyleSheet.css(styles.axis)}>
    {labels.map(({ index, text }) => (
      <span key={index} className={className} style={{ left: `${((index + 0.5) / count) * 100}%` }}>
        {text}
      </span>
    ))}
  </div>
);

/** A bar for every hour, the days above and the hours below. */
export const RainBars = ({ readings }: { readings: Readings }) => {
  // This is 0 when every hour is dry, and -Infinity without readings. Neither spoils the path: 0 /
  // 0 gives NaN, which fails the height > 0 test in drawBars, and without readings there is
  // nothing to divide.
  const highest = Math.max(...readings.map(({ amount }) => amount));
  // May be 0, for which the viewBox falls back to a width of 1, as an SVG with a viewBox of no
  // width is not drawn.
  const count = readings.length;
  return (
    <div className={kitStyleSheet.css(styles.chart)} aria-hidden>
      <Axis
        labels={labelDays(readings)}
        count={count}
        className={kitStyleSheet.css(styles.label)}
      />
      <svg
        className={kitStyleSheet.css(styles.bars)}
        viewBox={`0 0 ${count || 1} 1`}
        preserveAspectRatio="none"
      >
        <title>Rain by the hour</title>
        <path fill="#7bb2ea" d={drawBars(readings, highest)} />
      </svg>
      <Axis
        labels={labelHours(readings)}
        count={count}
        className={kitStyleSheet.css(styles.label, styles.hour)}
      />
    </div>
  );
};
