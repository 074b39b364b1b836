/*
 * Shows the amount of a field's most recent rain as a blue badge, followed by how long ago it
 * ended. It reads the rainfall itself from the field's id, so whoever places it needs no weather
 * data and has no loading state to handle.
 */
import { useRecentRainfall } from "@/collection/graphql/weather";
import { UIColors } from "@/components/ro-ru/colors";
import { BorderRadius, Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { formatRain } from "@/lib/rainfall_events";
import { timeAgo } from "@/lib/timeAgo";

const styles = kitStyleSheet.create({
  rain: {
    alignItems: "center",
    display: "flex",
    fontSize: Typography.sizes.rg,
    fontWeight: Typography.weights.regular,
    gap: Spacing.xsmall,
  },
  amount: {
    backgroundColor: UIColors.blue,
    borderRadius: BorderRadius.medium,
    color: UIColors.white,
    fontWeight: Typography.weights.medium,
    padding: `${Spacing.xxxsmall} ${Spacing.xsmall}`,
  },
});

/** How much fell last, and when. */
export const LatestRain = ({ fieldId }: { fieldId: number }) => {
  const rain = useRecentRainfall(fieldId);
  // A missing reading and an amount of 0 end alike: nothing is drawn, not even an empty badge. So
  // the component takes no room beside a title until there is rain to tell of.
  if (!rain?.amount) return null;
  const { css } = kitStyleSheet;
  return (
    <div className={css(styles.rain)}>
      <span className={css(styles.amount)}>{formatRain(rain.amount)}</span>
      {timeAgo(rain.endTime)}
    </div>
  );
};
