/*
 * Shows a rain event as a badge with the amount, followed by a short text. The event's state and
 * age decide whether the amount appears and in which colours, and a tooltip can wrap it. The
 * wording and number format come from the shared rainfall helpers, so the component only chooses
 * what to show.
 */
import { cx } from "@emotion/css";
import dayjs from "dayjs";
import type { RecentRainfall } from "@/collection/graphql/weather";
import { UIColors } from "@/components/ro-ru/colors";
import { BorderRadius, Spacing, Typography } from "@/components/ro-ru/constants";
import { Tooltip } from "@/components/ro-ru/popover";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { formatRain, rainfallEvents } from "@/lib/rainfall_events";

interface RainfallBadgeProps {
  event?: RecentRainfall | null;
  /**
   * Leaves out the Tooltip around the amount only; the wrapper's data-tooltip-text stays.
   */
  disableTip?: boolean;
}

const styles = kitStyleSheet.create({
  wrapper: {
    alignItems: "center",
    display: "inline-flex",
    gap: Spacing.xsmall,
    position: "relative",
  },
  amount: {
    backgroundColor: UIColors.secondary,
    borderRadius: BorderRadius.medium,
    color: UIColors.regular,
    display: "inline-block",
    fontWeight: Typography.weights.medium,
    padding: `${Spacing.xxxsmall} ${Spacing.xsmall}`,
  },
  recent: { backgroundColor: UIColors.blue, color: UIColors.white },
  text: { color: UIColors.quiet, fontSize: Typography.sizes.sm },
});

/**
 * Counts calendar days in local time, whatever the hour: rain that ended 364 days ago still
 * passes, 365 days ago no longer.
 */
const isWithinYear = (endTime: string) =>
  dayjs().startOf("day").diff(dayjs(endTime).startOf("day"), "day") < 365;

/**
 * Any state but "past" gets the blue look; "none" never reaches this point.
 */
const Amount = ({ amount, state }: RecentRainfall) => {
  const isPast = state === "past";
  return (
    <span
      className={cx(
        "js-amount-container badge recent-rainfall-badge",
        isPast ? "no-rain" : "recent-rain",
        kitStyleSheet.css(styles.amount, !isPast && styles.recent),
      )}
    >
      <span className="rainfall-amount-text">{formatRain(amount)}</span>
    </span>
  );
};

/** A field's latest rain: how much, and when. */
export const RainfallBadge = ({ event, disableTip = false }: RainfallBadgeProps) => {
  if (!event) return null;
  const { state, endTime } = event;
  const tip = rainfallEvents.tooltip(event);
  // False when there was no rain or it is a year old. React renders false as nothing, so just the
  // text beside it remains.
  const amount = state !== "none" && isWithinYear(endTime) && <Amount {...event} />;
  return (
    <div
      className={cx("rainfall-indicator-wrapper", kitStyleSheet.css(styles.wrapper))}
      data-height="0px"
      data-tooltip-text={state && tip}
    >
      {amount && !disableTip ? (
        <Tooltip message={tip} placement="bottom">
          {amount}
        </Tooltip>
      ) : (
        amount
      )}
      <span className={cx("recent-rainfall-text", kitStyleSheet.css(styles.text))}>
        {rainfallEvents.badge(event)}
      </span>
    </div>
  );
};
