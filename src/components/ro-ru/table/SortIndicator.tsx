/*
 * Draws the pair of arrows that shows which way a column is sorted. It keeps no state: the
 * direction passed in picks the arrow that takes the active colour over the pale one.
 */
import { cx } from "@emotion/css";
import { UIColors } from "@/components/ro-ru/colors";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet, type StyleRule } from "@/components/ro-ru/styles/kitStyleSheet";

interface SortIndicatorProps {
  /**
   * "asc" lights the upper arrow and "desc" the lower; with any other text, or none, both stay
   * pale.
   */
  sortDirection?: string;
  className?: string;
  style?: StyleRule;
}

const styles = kitStyleSheet.create({
  indicator: {
    display: "inline-block",
    fontSize: Typography.sizes.xxs,
    left: -8,
    lineHeight: 1.2,
    marginLeft: Spacing.xsmall,
    paddingLeft: Spacing.xsmall,
    position: "relative",
    verticalAlign: "middle",
  },
  arrow: { color: UIColors.lightest, display: "block" },
  active: { color: UIColors.primary },
});

/** Two small arrows, of which the one in the sort's direction is lit. */
export const SortIndicator = ({ sortDirection, className, style }: SortIndicatorProps) => {
  const { css } = kitStyleSheet;
  // Hidden from screen readers, which would read out the arrow signs; the header cell states the
  // order through aria-sort.
  return (
    <span aria-hidden className={cx(css(styles.indicator, style), className)}>
      <span className={css(styles.arrow, sortDirection === "asc" && styles.active)}>▲</span>
      <span className={css(styles.arrow, sortDirection === "desc" && styles.active)}>▼</span>
    </span>
  );
};
