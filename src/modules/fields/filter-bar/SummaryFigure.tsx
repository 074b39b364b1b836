/*
 * Stacks one number of a summary above its caption, both as plain text from the caller.
 */
import { Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

interface SummaryFigureProps {
  /**
   * Already formatted, so rounding and units are up to the caller.
   */
  figure: string;
  caption: string;
  className?: string;
}

/**
 * The number must not break across lines, while the caption may wrap.
 */
const styles = kitStyleSheet.create({
  figure: {
    fontSize: Typography.sizes.xl,
    fontWeight: Typography.weights.medium,
    lineHeight: 1.3,
    whiteSpace: "nowrap",
  },
  caption: {
    color: Typography.colors.secondary,
    fontSize: Typography.sizes.sm,
    lineHeight: 1.5,
  },
});

/** A large figure over what it counts. */
export const SummaryFigure = ({ figure, caption, className }: SummaryFigureProps) => (
  <div className={className}>
    <div className={kitStyleSheet.css(styles.figure)}>{figure}</div>
    <div className={kitStyleSheet.css(styles.caption)}>{caption}</div>
  </div>
);
