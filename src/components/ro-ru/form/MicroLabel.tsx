/*
 * Frames small controls and sets an optional caption over the upper edge. The flags each add a
 * style on top of the frame's, and other attributes go to the outer element.
 */
import { cx } from "@emotion/css";
import type { ComponentPropsWithRef, ElementType, ReactNode } from "react";
import { UIColors } from "@/components/ro-ru/colors";
import { BorderRadius, Borders, Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { narrow } from "@/components/ro-ru/styles/mediaQueries";

interface MicroLabelProps extends ComponentPropsWithRef<"label"> {
  /**
   * With the default `label`, a click on the caption reaches the first control inside. Another
   * element suits a frame whose controls have names of their own.
   */
  as?: ElementType;
  borderless?: boolean;
  children: ReactNode;
  /** Inner space above and below only. */
  compact?: boolean;
  /**
   * Colours the border and does nothing else, so it can't be seen on a borderless frame.
   */
  hasError?: boolean;
  label?: ReactNode;
}

/**
 * The caption is placed against the frame, which is why that is `relative`. Its white ground hides
 * the border behind the text, and the negative `top` lifts it onto the line. Without a border
 * there is no line to sit on, so `lowCaption` keeps it at the frame's top.
 */
const styles = kitStyleSheet.create({
  frame: {
    alignItems: "center",
    border: Borders.dark,
    borderRadius: BorderRadius.medium,
    boxSizing: "border-box",
    display: "inline-flex",
    maxWidth: "100%",
    padding: `${Spacing.xsmall} ${Spacing.small}`,
    position: "relative",
    // With its inner space the frame is as high as an input of its own.
    "& input": { height: "1.375rem", padding: 0 },
    "& select": { width: "auto" },
    ":focus-within": { borderColor: UIColors.primary },
    [narrow]: { marginBottom: Spacing.regular, marginLeft: 0, ":last-child": { marginBottom: 0 } },
  },
  compact: { paddingLeft: 0, paddingRight: 0 },
  borderless: { border: "none" },
  error: { borderColor: UIColors.danger },
  caption: {
    backgroundColor: UIColors.white,
    color: UIColors.quiet,
    fontSize: Typography.sizes.xs,
    left: Spacing.xsmall,
    lineHeight: 1,
    padding: `0 ${Spacing.xxsmall}`,
    position: "absolute",
    textTransform: "uppercase",
    top: "-0.35rem",
  },
  lowCaption: { top: 0, zIndex: 1 },
});

/** A frame around small controls, with their caption set into its upper edge. */
export const MicroLabel = ({
  as: Element = "label",
  borderless = false,
  children,
  className,
  compact = false,
  hasError = false,
  label,
  ...attributes
}: MicroLabelProps) => {
  const { css } = kitStyleSheet;
  const frame = css(
    styles.frame,
    compact && styles.compact,
    borderless && styles.borderless,
    hasError && styles.error,
  );
  // An empty caption draws no span, or its padding would leave a white gap in the border.
  return (
    <Element {...attributes} className={cx(frame, className)}>
      {label && (
        <span className={css(styles.caption, borderless && styles.lowCaption)}>{label}</span>
      )}
      {children}
    </Element>
  );
};
