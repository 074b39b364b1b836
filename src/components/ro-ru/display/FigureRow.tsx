/*
 * Lays out one line with a label, an optional help tip and a figure. The label and its tip share a
 * box of their own, so the tip stays beside the label while the free space falls between that box
 * and the figure.
 */
import { cx } from "@emotion/css";
import type { ReactNode } from "react";
import { Spacing } from "@/components/ro-ru/constants";
import { HelpTip } from "@/components/ro-ru/help-tip";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { largeText } from "@/components/ro-ru/styles/mediaQueries";

export interface FigureRowProps {
  children: ReactNode;
  /**
   * Goes on the outer row, not on the label or the figure.
   */
  className?: string;
  /** Explains the label. */
  help?: ReactNode;
  label: ReactNode;
}

/**
 * With large text the row may wrap, so a long label and its figure need not squeeze into one line.
 */
const styles = kitStyleSheet.create({
  row: {
    alignItems: "center",
    display: "flex",
    gap: Spacing.small,
    justifyContent: "space-between",
    [largeText]: { flexWrap: "wrap" },
  },
  label: { alignItems: "center", display: "flex", gap: Spacing.xxsmall },
  figure: { textAlign: "right" },
});

/** A figure at the right, and at the left what it is. */
export const FigureRow = ({ children, className, help, label }: FigureRowProps) => {
  const { css } = kitStyleSheet;
  return (
    <div className={cx(css(styles.row), className)}>
      <div className={css(styles.label)}>
        {label}
        {help && <HelpTip message={help} />}
      </div>
      <div className={css(styles.figure)}>{children}</div>
    </div>
  );
};
