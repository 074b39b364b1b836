/*
 * Gives the fieldsets their common frame: `Section` is a heading with an optional note, and `Box`
 * a bordered grid of rows inside it. Sections span the form's grid, and the box decides by width
 * and text size how many columns its rows get. Children that span two columns rely on that grid.
 */
import type { ReactNode } from "react";
import { UIColors } from "@/components/ro-ru/colors";
import { BorderRadius, Borders, Spacing, Typography } from "@/components/ro-ru/constants";
import { CloseX } from "@/components/ro-ru/icon";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { largeText, phone } from "@/components/ro-ru/styles/mediaQueries";

/**
 * The inner `min` keeps a column from being wider than a box narrower than 11rem. A fieldset by
 * default doesn't shrink below its content, hence `minWidth: 0`. With large text the children's
 * columns go back to auto, as a row spanning two would otherwise create a second column beside the
 * single one.
 */
const styles = kitStyleSheet.create({
  section: { display: "grid", gap: Spacing.regular, gridColumn: "1 / -1" },
  header: { alignItems: "baseline", display: "flex", justifyContent: "space-between" },
  title: { fontSize: Typography.sizes.lg, margin: 0 },
  note: { color: UIColors.quiet },
  box: {
    border: Borders.regular,
    borderRadius: BorderRadius.large,
    margin: 0,
    minWidth: 0,
    padding: Spacing.regular,
  },
  boxHeader: {
    color: UIColors.quiet,
    display: "flex",
    fontSize: Typography.sizes.sm,
    justifyContent: "space-between",
    marginBottom: Spacing.small,
    textTransform: "uppercase",
  },
  rows: {
    display: "grid",
    gap: Spacing.regular,
    gridTemplateColumns: "repeat(auto-fit, minmax(min(100%, 11rem), 1fr))",
    [phone]: { gridTemplateColumns: "repeat(2, minmax(0, 1fr))" },
    [largeText]: { gridTemplateColumns: "minmax(0, 1fr)", "&& > *": { gridColumn: "auto" } },
    // Only the gap spaces the rows.
    "&& > *": { marginBottom: 0 },
  },
});

const { css } = kitStyleSheet;

interface SectionProps {
  /**
   * Laid out in a grid with a regular gap, so boxes need no margins.
   */
  children: ReactNode;
  /** Stands beside the heading. */
  note?: ReactNode;
  title: string;
}

/** A part of the form over its whole width, under a heading of its own. */
export const Section = ({ children, note, title }: SectionProps) => (
  <section className={css(styles.section)}>
    <div className={css(styles.header)}>
      <h3 className={css(styles.title)}>{title}</h3>
      <span className={css(styles.note)}>{note}</span>
    </div>
    {children}
  </section>
);

interface BoxProps {
  children: ReactNode;
  /**
   * Takes effect just together with a title, as the button sits in the title's line.
   */
  onRemove?: () => void;
  /**
   * Also names the group and its button for screen readers: "Term 1 of 2" gives "Remove Term 1 of
   * 2". Without it there is no header.
   */
  title?: string;
}

/** Rows that belong together, side by side where they have room. */
export const Box = ({ children, onRemove, title }: BoxProps) => (
  <fieldset aria-label={title} className={css(styles.box)}>
    {title && (
      <div className={css(styles.boxHeader)}>
        {title}
        {onRemove && <CloseX aria-label={`Remove ${title}`} onClick={onRemove} />}
      </div>
    )}
    <div className={css(styles.rows)}>{children}</div>
  </fieldset>
);
