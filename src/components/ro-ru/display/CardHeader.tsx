/*
 * Draws a card's heading text in a plain div, which brings no heading role for assistive
 * technology.
 */
import { cx } from "@emotion/css";
import type { ReactNode } from "react";
import { Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

const styles = kitStyleSheet.create({
  header: {
    color: Typography.colors.primary,
    fontSize: Typography.sizes.lg,
    fontWeight: Typography.weights.medium,
  },
});

/** The heading line of a card. */
export const CardHeader = ({
  className,
  children,
}: {
  /**
   * Joined after the header's own class, so both are on the div.
   */
  className?: string;
  children?: ReactNode;
}) => <div className={cx(kitStyleSheet.css(styles.header), className)}>{children}</div>;
