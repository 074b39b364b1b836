/*
 * Shows a field's latest rain in one line: when it fell, then the amount as a link to the rainfall
 * page. Until the line has come into view and the rain is known, it holds only a loading text,
 * which spares a long list the work for rows not yet reached.
 */
import dayjs from "dayjs";
import { type RecentRainfall, useRecentRainfall } from "@/collection/graphql/weather";
import { UIColors } from "@/components/ro-ru/colors";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useHasBeenInView } from "@/hooks";
import { LastRain } from "./LastRain";
import { MissingRain } from "./MissingRain";
import { RainAmount } from "./RainAmount";
import { RainfallLink } from "./RainfallLink";

const styles = kitStyleSheet.create({
  cell: {
    alignItems: "center",
    color: UIColors.quiet,
    display: "flex",
    fontSize: Typography.sizes.sm,
    gap: Spacing.xsmall,
    justifyContent: "flex-end",
    textAlign: "right",
    "@media (max-width: 48em)": {
      alignItems: "flex-end",
      flexDirection: "column-reverse",
      gap: Spacing.xxsmall,
    },
  },
});

const toDayAndHour = (time: string) => dayjs(time).format("ddd ha");

/**
 * Recent rain is given by its hours, such as "Tue 10pm - Wed 3am"; older rain by how long ago it
 * ended.
 */
const RainTime = ({ state, startTime, endTime }: RecentRainfall) => {
  if (state !== "recent") return <LastRain endTime={endTime} />;
  return (
    <>
      {toDayAndHour(startTime)} - {toDayAndHour(endTime)}
    </>
  );
};

/** A field's latest rain in one line of a list. */
export const RainfallSummary = ({ fieldId }: { fieldId: number }) => {
  // The ref sits on the loading line alone, which is enough because having been seen is not undone
  // by leaving the window.
  const [ref, hasBeenInView] = useHasBeenInView();
  const rain = useRecentRainfall(fieldId);
  const className = kitStyleSheet.css(styles.cell);
  // Only undefined means that the rain is still loading. A null goes on to the next test and ends
  // as missing rain, so the two must not be merged.
  if (!hasBeenInView || rain === undefined) {
    return (
      <div ref={ref} className={className}>
        Loading rainfall data…
      </div>
    );
  }
  if (!rain?.amount)
    return (
      <div className={className}>
        <MissingRain />
      </div>
    );

  // The amount is passed on unrounded, unlike on the card: a recent 0.096 reads 0.10" here but
  // stays below the 0.1 that marks it.
  return (
    <div className={className}>
      <span>
        <RainTime {...rain} />
      </span>
      <RainfallLink fieldId={fieldId}>
        <RainAmount amount={rain.amount} state={rain.state} />
      </RainfallLink>
    </div>
  );
};
