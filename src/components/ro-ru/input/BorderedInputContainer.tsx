/*
 * Draws the box around an input and turns its state into styles. These are passed from general to
 * specific, with the caller's own style last. Focus is taken from whatever lies inside the box, so
 * a focused control in a prefix or suffix colours the border too.
 */
import { cx } from "@emotion/css";
import type { CSSProperties, ReactNode } from "react";
import { GreyColors, UIColors } from "@/components/ro-ru/colors";
import { BorderRadius } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

/**
 * With an error the height stays the same: 1px of border and 1px of padding above and below become
 * 2px of border and no padding.
 */
const borderStyles = kitStyleSheet.create({
  box: {
    backgroundColor: UIColors.white,
    border: `1px solid ${UIColors.lightest}`,
    borderRadius: BorderRadius.small,
    boxSizing: "border-box",
    display: "inline-flex",
    maxWidth: "100%",
    padding: "1px 0",
    transition: "border-color 0.2s",
    // Doubled, to win over the colours of the other states.
    "&&:focus-within": { borderColor: UIColors.primary },
  },
  block: { display: "flex", width: "100%" },
  disabled: { backgroundColor: GreyColors.smoke96, borderColor: GreyColors.smoke96 },
  // The border takes the padding's place, so that the form keeps still.
  error: { border: `2px solid ${UIColors.danger}`, padding: 0 },
  large: { height: "2.5rem" },
});

/** How the box around an input looks. */
export interface BorderProps {
  className?: string;
  /**
   * Changes the look alone; the input inside has to be disabled by itself.
   */
  disabled?: boolean;
  display?: "block";
  hasError?: boolean | null;
  size?: "large";
  /**
   * Goes through the style sheet into the class, not into a style attribute.
   */
  style?: CSSProperties;
}

interface BorderedInputContainerProps extends BorderProps {
  children: ReactNode;
}

export const BorderedInputContainer = ({
  children,
  className,
  disabled,
  display,
  hasError,
  size,
  style,
}: BorderedInputContainerProps) => {
  const box = kitStyleSheet.css(
    borderStyles.box,
    display === "block" && borderStyles.block,
    disabled && borderStyles.disabled,
    hasError && borderStyles.error,
    size === "large" && borderStyles.large,
    style && { ...style },
  );
  // The fixed class also marks the box for lookups, as in the test that expects a field without a
  // border.
  return <div className={cx("gzui-input-compat", className, box)}>{children}</div>;
};
