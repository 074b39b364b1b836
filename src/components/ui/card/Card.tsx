/*
 * Draws a padded white box with rounded corners and a shadow around its children. The caller's
 * class names go onto the element, and two of them also switch on nested rules here, which draw a
 * caret above the box and centre it.
 */
import { cx } from "@emotion/css";
import type { ReactNode } from "react";
import { UIColors } from "@/components/ro-ru/colors";
import { BorderRadius, Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

interface CardProps {
  /** "border-caret-white caret-middle" for a card that hangs below a control. */
  className?: string;
  children?: ReactNode;
}

/**
 * The caret is an empty element made of borders, 16px wide from two transparent sides of 8px, so
 * "50% - 8px" centres it.
 */
const { card } = kitStyleSheet.create({
  card: {
    backgroundColor: UIColors.white,
    borderRadius: BorderRadius.medium,
    boxShadow: `0 2px 8px ${UIColors.shadowTwo}`,
    padding: Spacing.regular,
    position: "relative",
    "&.border-caret-white": { marginTop: Spacing.xsmall },
    "&.border-caret-white::before": {
      borderBottom: `8px solid ${UIColors.white}`,
      borderLeft: "8px solid transparent",
      borderRight: "8px solid transparent",
      bottom: "100%",
      content: '""',
      left: Spacing.regular,
      position: "absolute",
    },
    "&.caret-middle::before": { left: "calc(50% - 8px)" },
  },
});

/** A white box that floats over a map or below a control. */
export const Card = ({ className, children }: CardProps) => (
  <div className={cx("card", kitStyleSheet.css(card), className)}>{children}</div>
);
