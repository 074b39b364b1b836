import { UIColors } from "@/components/ro-ru/colors";
import { BorderRadius, Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { formatRain } from "@/lib/rainfall_events";

interface RainAmountProps {
  /** Inches. */
  amount: number;
  isSignificant: boolean;
}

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

export const RainAmount = ({ amount, isSignificant }: RainAmountProps) => (
  <span className={kitStyleSheet.css(styles.amount, isSignificant && styles.significant)}>
    {formatRain(amount)}
  </span>
);
