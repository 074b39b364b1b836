/*
 * Draws the side column as a grid cell, three of twelve wide from the `md` size on, with an inner
 * box that fills it. The line that parts it from the main column is at its left when side by side
 * and below it when stacked.
 */
import type { ReactNode } from "react";
import { Borders, Mixins, Spacing } from "@/components/ro-ru/constants";
import { Col } from "@/components/ro-ru/grid";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

/**
 * Pairs with the `min-width: 57.143em` rule below; the two limits must move together, or both
 * looks could apply at once.
 */
const stacked = "@media (max-width: 57.142em)";

/**
 * Width queries match on paper too, so the print rules stand last and set the borders again: the
 * outer box draws the line, the inner one drops its own.
 */
const styles = kitStyleSheet.create({
  sidebar: {
    position: "relative",
    borderLeft: Borders.regular,
    "@media (min-width: 57.143em)": { minHeight: Mixins.toRem(600) },
    [stacked]: { borderLeft: "none" },
    "@media print": {
      display: "block",
      flexBasis: "100%",
      width: "100%",
      maxWidth: "100%",
      minHeight: 0,
      borderLeft: "none",
      borderBottom: Borders.regular,
      marginBottom: Spacing.large,
    },
  },
  inner: {
    width: "100%",
    height: "100%",
    borderBottom: "none",
    [stacked]: { borderBottom: Borders.regular, paddingBottom: Spacing.large },
    "@media print": { borderBottom: "none", paddingBottom: Spacing.large },
  },
});

/** The side column of a page. */
export const ContentSidebar = ({ children }: { children?: ReactNode }) => (
  <Col xs={12} md={3} className={kitStyleSheet.css(styles.sidebar)}>
    <div className={kitStyleSheet.css(styles.inner)}>{children}</div>
  </Col>
);
