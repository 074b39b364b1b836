import { DatePicker } from "@/components/ra-di";
import { Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { phone } from "@/components/ro-ru/styles/mediaQueries";

interface DateRangeProps {
  /** Reads "2024-10-05"; without one there is no limit. */
  startDate?: string;
  endDate?: string;
  /** The start can't be after the end. */
  isBound?: boolean;
  onStartChange: (day?: string) => void;
  onEndChange: (day?: string) => void;
}

const { range } = kitStyleSheet.create({
  range: {
    alignItems: "center",
    display: "flex",
    gap: Spacing.xsmall,
    justifyContent: "flex-end",
    [phone]: {
      width: "100%",
      "> div": { flex: "1 1 0", minWidth: 0 },
      // Both days just fit beside each other.
      "&& input": { minWidth: 0, paddingLeft: Spacing.xsmall, paddingRight: Spacing.xxsmall },
    },
  },
});

/** The first and the last day of the loads that are shown. */
export const DateRange = ({
  startDate,
  endDate,
  isBound,
  onStartChange,
  onEndChange,
}: DateRangeProps) => (
  <div className={kitStyleSheet.css(range)}>
    <DatePicker
      max={isBound ? endDate : undefined}
      onChange={onStartChange}
      placeholder="Start date"
      value={startDate}
    />
    {" - "}
    <DatePicker
      min={isBound ? startDate : undefined}
      onChange={onEndChange}
      placeholder="End date"
      value={endDate}
    />
  </div>
);
