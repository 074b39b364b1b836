/*
 * Lays out figures in a grid, each with its unit beside it and its description below.
 */
import { UIColors } from "@/components/ro-ru/colors";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

interface Stat {
  value: string;
  unit: string;
  /**
   * Also the React key of its figure, so the descriptions within one list must differ, and at most
   * one may be left out.
   */
  description?: string;
}

/**
 * The inner min() keeps a column from overflowing a narrow container: in one 6rem wide the column
 * shrinks to 6rem instead of holding 8.5rem.
 */
const styles = kitStyleSheet.create({
  // Below each other in a side column, beside each other on a phone.
  stats: {
    display: "grid",
    gap: Spacing.regular,
    gridTemplateColumns: "repeat(auto-fit, minmax(min(8.5rem, 100%), 1fr))",
  },
  value: { fontSize: Typography.sizes.xxl, fontWeight: Typography.weights.medium, lineHeight: 1.2 },
  unit: { fontSize: Typography.sizes.rg },
  description: { color: UIColors.quiet, lineHeight: 1.4 },
});

/** Large figures, each with what it means. */
export const BigStats = ({ stats }: { stats: readonly Stat[] }) => {
  const { css } = kitStyleSheet;
  return (
    <div className={css(styles.stats)}>
      {stats.map(({ value, unit, description }) => (
        <div key={description}>
          <div className={css(styles.value)}>
            {value} <span className={css(styles.unit)}>{unit}</span>
          </div>
          <div className={css(styles.description)}>{description}</div>
        </div>
      ))}
    </div>
  );
};
