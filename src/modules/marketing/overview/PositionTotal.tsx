/*
 * Draws one sum as a large figure above its label and a help tip. The amount passes through
 * useCountUp, whose result changes from frame to frame, and each new value is formatted on the way
 * out. Widths are handled by media queries in the styles, except that the label stacks by the view
 * type read in the component.
 */
import { UIColors } from "@/components/ro-ru/colors";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { HelpTip } from "@/components/ro-ru/help-tip";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useViewType } from "@/hooks";
import { formatCurrency } from "@/lib/format";
import { useCountUp } from "./useCountUp";

interface PositionTotalProps {
  /** Nothing while it isn't known. */
  amount?: number;
  help: string;
  label: string;
  /** How long the amount counts up. */
  seconds: number;
}

const small = "@media (max-width: 39rem)";
/** Three amounts stand side by side on a phone held upright. */
const narrow = "@media (min-width: 23.01rem) and (max-width: 27rem)";

/**
 * At 25rem both small and narrow match, and a media query adds no weight to a rule, so narrow has
 * to stay after small in amount. The tabular digits are equally wide, which keeps the figure from
 * shaking while it counts.
 */
const styles = kitStyleSheet.create({
  total: { display: "flex", flexDirection: "column", alignItems: "center", textAlign: "center" },
  amount: {
    fontSize: Typography.sizes.xxl,
    fontWeight: Typography.weights.medium,
    fontVariantNumeric: "tabular-nums",
    lineHeight: 1.5,
    [small]: { fontSize: Typography.sizes.lg },
    [narrow]: { fontSize: Typography.sizes.mn },
  },
  label: {
    display: "flex",
    alignItems: "center",
    justifyContent: "center",
    gap: Spacing.xxsmall,
    color: UIColors.quiet,
    [small]: { fontSize: Typography.sizes.sm },
  },
  stacked: { flexDirection: "column" },
});

/** One of the year's sums, with what it means. */
export const PositionTotal = ({ amount, help, label, seconds }: PositionTotalProps) => {
  // A hook can't be skipped, so an unknown amount counts as zero and the count sets off from there
  // once the sum arrives. The dashes below depend on amount, not on this value, which is still
  // zero in the first frame of a known sum.
  const shown = useCountUp(amount ?? 0, seconds);
  const isPhone = useViewType() === "mobile";
  const { css } = kitStyleSheet;
  return (
    <div className={css(styles.total)}>
      <span className={css(styles.amount)}>{amount ? formatCurrency(shown) : "--"}</span>
      <span className={css(styles.label, isPhone && styles.stacked)}>
        {label}
        <HelpTip message={help} placement="bottom" />
      </span>
    </div>
  );
};
