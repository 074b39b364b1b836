/*
 * Gives a thumbnail's place its size and look, and turns it into a button only when there is a
 * handler. The other thumbnail components use it as an empty placeholder, as the frame of a pin,
 * or as the button that leads to drawing.
 */
import { cx } from "@emotion/css";
import type { MouseEvent, ReactNode } from "react";
import { GreyColors, UIColors } from "@/components/ro-ru/colors";
import { BorderRadius, Mixins, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

export interface ThumbnailLook {
  className?: string;
  /** Pixels. */
  height?: number;
  /** Pixels. */
  width?: number;
}

interface FieldMapButtonProps extends ThumbnailLook {
  children?: ReactNode;
  onClick?: (event: MouseEvent) => void;
}

/**
 * No border or padding, and a border-box size, so that the span and the button take up the same
 * room for the same height and width.
 */
const styles = kitStyleSheet.create({
  box: {
    alignItems: "center",
    backgroundColor: GreyColors.smoke96,
    border: 0,
    borderRadius: BorderRadius.medium,
    boxSizing: "border-box",
    display: "inline-flex",
    flex: "none",
    fontSize: Typography.sizes.xs,
    fontWeight: Typography.weights.medium,
    justifyContent: "center",
    lineHeight: 1.2,
    padding: 0,
    textAlign: "center",
    verticalAlign: "top",
    whiteSpace: "normal",
  },
  button: {
    ...Mixins.uiControl,
    color: UIColors.primary,
    ":hover": { backgroundColor: GreyColors.smoke94 },
  },
});

/** The place of a field's picture, with something to do if need be. */
export const FieldMapButton = ({
  className,
  height,
  width,
  onClick,
  children,
}: FieldMapButtonProps) => {
  // The caller's class comes last, so that its Emotion styles win over these.
  const look = cx(kitStyleSheet.css(styles.box, onClick && styles.button), className);
  const size = { height, width };
  if (!onClick) {
    return (
      <span className={look} style={size}>
        {children}
      </span>
    );
  }
  // The explicit type keeps a click from submitting a form around it.
  return (
    <button type="button" className={look} style={size} onClick={onClick}>
      {children}
    </button>
  );
};
