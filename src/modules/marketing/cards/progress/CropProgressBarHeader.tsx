/*
 * Prints the marketed share on the left and the unprotected share on the right, above a progress
 * bar.
 */
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

interface CropProgressBarHeaderProps {
  /**
   * Both shares arrive as finished text, such as "46%", or "--" when unknown. Rounding and missing
   * values are the caller's business.
   */
  marketedPercentage: string;
  unprotectedPercentage: string;
}

/**
 * On a narrow card the two halves wrap onto separate lines, and the column gap keeps them apart
 * while they share one.
 */
const styles = kitStyleSheet.create({
  line: {
    display: "flex",
    flexWrap: "wrap",
    justifyContent: "space-between",
    columnGap: Spacing.small,
    fontSize: Typography.sizes.sm,
    lineHeight: 1.75,
  },
  share: { fontSize: Typography.sizes.rg, fontWeight: Typography.weights.bold },
});

/** What the two ends of the bar below it stand for. */
export const CropProgressBarHeader = ({
  marketedPercentage,
  unprotectedPercentage,
}: CropProgressBarHeaderProps) => {
  const share = kitStyleSheet.css(styles.share);
  return (
    <div className={kitStyleSheet.css(styles.line)}>
      <span>
        <strong className={share}>{marketedPercentage}</strong> MARKETED
      </span>
      <span>
        UNPROTECTED <strong className={share}>{unprotectedPercentage}</strong>
      </span>
    </div>
  );
};
