import type { RecentRainfall } from "@/collection/graphql/weather";
import { UIColors } from "@/components/ro-ru/colors";
import { BorderRadius, Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { formatRain } from "@/lib/rainfall_events";

/** When it rained, and how many inches fell. */
type RainAmountProps = Pick<RecentRainfall, "state" | "amount">;

const styles = kitStyleSheet.create({
  amount: {
    backgroundColor: UIColors.secondary,
    borderRadius: BorderRadius.medium,
    color: UIColors.regular,
    display: "inline-block",
    fontSize: Typography.sizes.rg,
    fontVariantNumeric: "tabular-nums",
    fontWeight: Typography.weights.medium,
    lineHeight: 1.2,
    minWidth: "3.25rem",
    padding: `${Spacing.xxsmall} ${Spacing.xsmall}`,
    textAlign: "center",
    whiteSpace: "nowrap",
  },
  significant: { backgroundColor: UIColors.blue, color: UIColors.white },
});

/** Whether rain is worth a second look: it fell within the last day, and not just a few drops. */
const isSignificantRain = ({ state, amount }: RainAmountProps) =>
  state === "recent" && amount >= 0.1;

/** How much fell, marked where it is worth a second look. */
export const RainAmount = ({ state, amount }: RainAmountProps) => (
  <span
    className={kitStyleSheet.css(
      styles.amount,
      isSignificantRain({ state, amount }) && styles.significant,
    )}
  >
    {formatRain(amount)}
  </span>
);
