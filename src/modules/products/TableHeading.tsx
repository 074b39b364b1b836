/*
 * Draws the heading of a table as a single h2. The subtitle sits inside it in the smaller style of
 * informative text, and without one no empty span is left behind.
 */
import type { ReactNode } from "react";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

const styles = kitStyleSheet.create({
  heading: { margin: `0 0 ${Spacing.small}` },
  subtitle: { ...Typography.infoText, fontSize: Typography.sizes.rg },
});

const { css } = kitStyleSheet;

/** What a table holds, and how much. */
export const TableHeading = ({ subtitle, title }: { subtitle?: ReactNode; title: ReactNode }) => (
  <h2 className={css(styles.heading)}>
    {title}
    {subtitle && <span className={css(styles.subtitle)}>{subtitle}</span>}
  </h2>
);
