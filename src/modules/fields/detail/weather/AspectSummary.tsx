/*
 * Draws a panel with the total of rain or heat for a field since its start date and how far it
 * lies from the average. useHistory first finds out the period, place and last planted crop, then
 * asks for the one history that the aspect needs, and merges both states into a single result.
 * AspectSummary turns the daily and average readings into figures, with words, colour and number
 * format taken from aspectTexts. The panel is a link to the history of all years, except when
 * reading has failed.
 */
import dayjs from "dayjs";
import type { ReactNode } from "react";
import { toReading } from "@/collection/graphql/useReading";
import { getHeatHistory, getRainfallHistory } from "@/collection/graphql/weather";
import { FailedDetail } from "@/components/field/detail";
import {
  calculateHeatAndRainfallTotals,
  useWeatherQueryOptions,
  type WeatherAspect,
} from "@/components/field/weather";
import { UIColors } from "@/components/ro-ru/colors";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { LoadingWrapper } from "@/components/ro-ru/feedback";
import { Link } from "@/components/ro-ru/link";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useRestQuery } from "@/hooks";
import { addressOf } from "@/lib/addressOf";
import { writeDecimals } from "@/lib/decimal";
import { aspectTexts } from "./aspectTexts";

interface AspectSummaryProps {
  aspect: WeatherAspect;
  cropYear: number;
  fieldId: number;
}

const styles = kitStyleSheet.create({
  panel: {
    color: UIColors.light,
    display: "block",
    // As high as the figures, so that nothing moves when they come.
    minHeight: "8.5rem",
    ":hover": { textDecoration: "none" },
  },
  title: {
    color: UIColors.regular,
    fontSize: Typography.sizes.xl,
    lineHeight: 1.2,
    margin: `0 0 ${Spacing.regular}`,
  },
  stats: { alignItems: "flex-end", display: "flex", marginBottom: Spacing.regular },
  stat: { flex: 1, ":first-child": { flex: "0 0 60%" } },
  value: { fontSize: Typography.sizes.xl, lineHeight: 1.3 },
  label: {
    color: UIColors.light,
    fontSize: Typography.sizes.sm,
    textTransform: "uppercase",
  },
  link: { color: UIColors.primary, fontSize: Typography.sizes.rg },
});

/**
 * Both queries are declared on every render, as hooks must be, and skip holds back the one for the
 * other aspect.
 */
const useHistory = ({ aspect, cropYear, fieldId }: AspectSummaryProps) => {
  const period = useWeatherQueryOptions(fieldId, cropYear);
  const { endDate, geometry, lastPlantedCrop, startDate } = period;
  // Without a planted crop, both temperatures are undefined.
  const { gddTbase, gddTceil } = lastPlantedCrop?.commodity ?? {};
  const variables = { endDate, geometry, startDate };
  // The geometry is text here, and an empty object in it means that the field has no place.
  // Neither history is asked for then.
  const isPlaceKnown = geometry !== "{}";
  const rain = useRestQuery(getRainfallHistory, {
    skip: aspect !== "rainfall" || !isPlaceKnown,
    variables,
  });
  // Spreading undefined adds nothing, so the temperature limits are left out of the request when
  // the crop gives none.
  const heat = useRestQuery(getHeatHistory, {
    skip: aspect !== "gdd" || !isPlaceKnown,
    variables: {
      ...variables,
      ...(gddTbase && { tbase: gddTbase }),
      ...(gddTceil && { tceil: gddTceil }),
    },
  });
  const history = toReading<typeof heat.data | typeof rain.data>(aspect === "gdd" ? heat : rain);
  // A failed period is read again before the history, because the dates and the place in the
  // history's variables come from it.
  return {
    data: history.data,
    // Without the place or the planting, the sums would be wrong.
    hasFailed: period.hasFailed || history.hasFailed,
    hasNoPlace: !isPlaceKnown,
    isPlanted: lastPlantedCrop !== undefined,
    loading: history.isLoading || period.isLoading,
    readAgain: (period.hasFailed ? period : history).readAgain,
    startDate,
  };
};

const Stat = ({
  children,
  color,
  label,
}: {
  children: ReactNode;
  color?: string;
  label: string;
}) => {
  const { css } = kitStyleSheet;
  return (
    <div className={css(styles.stat)}>
      <div className={css(styles.value)} style={{ color }}>
        {children}
      </div>
      <div className={css(styles.label)}>{label}</div>
    </div>
  );
};

/** How much rain or heat a field has had since planting, beside what is usual. */
export const AspectSummary = (props: AspectSummaryProps) => {
  const { aspect, cropYear, fieldId } = props;
  const { color, comparison, formatTotal, title } = aspectTexts[aspect];
  const history = useHistory(props);
  const { data, isPlanted, startDate } = history;
  const { css } = kitStyleSheet;

  const renderStats = () => {
    // Loading is checked before the place, so that a field is not said to lack one while its
    // period is still being read.
    if (history.loading) return <LoadingWrapper />;
    if (history.hasNoPlace) return <p>This field has no place on the map yet.</p>;
    const { dailyTotal, percentChange } = calculateHeatAndRainfallTotals(
      data?.daily ?? [],
      data?.averages ?? [],
    );
    const start = dayjs(startDate);
    // The figures are coloured only when they count from a planting. Without one, they keep the
    // colour of the panel.
    const highlight = isPlanted ? color : undefined;
    // The sign is dropped because the word after the number tells the direction: a change of
    // -0.123 becomes 12.3 with the second comparison word.
    const percent = writeDecimals(Math.abs(percentChange) * 100, 1);
    // The start shows its year only when it differs from the crop year, as for a crop of 2024
    // planted in October 2023. If percentChange is NaN or infinite, the comparison is left out and
    // the total stands alone. A change of exactly 0 takes the second word.
    return (
      <div className={css(styles.stats)}>
        <Stat
          color={highlight}
          label={`since ${start.format(start.year() === cropYear ? "MMM D" : "MMM D, YYYY")}`}
        >
          {formatTotal(dailyTotal)}
        </Stat>
        {Number.isFinite(percentChange) && (
          <Stat color={highlight} label="than avg">
            {percent}% {comparison[percentChange > 0 ? 0 : 1]}
          </Stat>
        )}
      </div>
    );
  };

  const heading = <h2 className={css(styles.title)}>{title}</h2>;
  // This panel is not a link, since it holds a retry button, and a click on that would otherwise
  // also follow the link.
  if (history.hasFailed) {
    return (
      <div className={css(styles.panel)}>
        {heading}
        <FailedDetail onRetry={history.readAgain} subject={title} />
      </div>
    );
  }
  return (
    <Link className={css(styles.panel)} href={addressOf.fieldAspect(fieldId, aspect)}>
      {heading}
      {renderStats()}
      <span className={css(styles.link)}>View {title.toLowerCase()} from all years</span>
    </Link>
  );
};
