/*
 * Draws a label and a value as two spans in a wrapping flex line, or hands the whole job to a
 * `children` function. The props only switch styles on or off, and later entries in each `css`
 * call are meant to refine earlier ones, so the order of the lists matters.
 */
import { cx } from "@emotion/css";
import type { ReactNode } from "react";
import { UIColors } from "@/components/ro-ru/colors";
import { Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { largeText } from "@/components/ro-ru/styles/mediaQueries";

interface DetailsItemProps {
  label?: ReactNode;
  value?: ReactNode;
  /** Draws the line in a way of its own. */
  children?: (item: DetailsItemProps) => ReactNode;
  className?: string;
  /** Stacks the value under its label. */
  column?: boolean;
  /**
   * Moves the emphasis from label to value: the value gets medium weight and the regular colour,
   * while the label drops to regular weight.
   */
  valueBold?: boolean;
  /**
   * Each name doubles as a key of `styles`, so a new colour needs a style of the same name.
   */
  valueColor?: "green" | "red";
}

/**
 * `wholeLine` stacks the two spans only because `item` wraps: at full width each takes a line.
 */
const styles = kitStyleSheet.create({
  item: {
    display: "flex",
    flexWrap: "wrap",
    alignItems: "baseline",
    justifyContent: "space-between",
    marginBottom: 0,
    fontSize: Typography.sizes.rg,
    lineHeight: 1.57,
    whiteSpace: "nowrap",
    [largeText]: { whiteSpace: "normal" },
  },
  label: { fontWeight: Typography.weights.medium },
  plainLabel: { fontWeight: Typography.weights.regular },
  value: { color: UIColors.quiet, textAlign: "right" },
  boldValue: { color: UIColors.regular, fontWeight: Typography.weights.medium },
  green: { color: UIColors.green },
  red: { color: UIColors.red },
  wholeLine: { width: "100%" },
});

/** A figure with its label, at both ends of a line. */
export const DetailsItem = (item: DetailsItemProps) => {
  const { children, className, column, label, value, valueBold, valueColor } = item;
  const { css } = kitStyleSheet;
  // The function replaces the whole paragraph, so it has to apply `className` itself if that
  // should count.
  if (children) return children(item);
  return (
    <p className={cx(css(styles.item), className)}>
      <span
        className={css(styles.label, valueBold && styles.plainLabel, column && styles.wholeLine)}
      >
        {label}
      </span>
      <span
        className={css(
          styles.value,
          valueBold && styles.boldValue,
          valueColor && styles[valueColor],
          column && styles.wholeLine,
        )}
      >
        {value}
      </span>
    </p>
  );
};
