/*
 * Draws the cross as an inline SVG that acts as a button. The role, tab stop, name and key
 * handling come from pressable, and the caller's props are spread after them, so a caller can
 * replace them. Enter and space are turned into a dispatched click, which is why onClick serves
 * mouse and keyboard alike.
 */
import { cx } from "@emotion/css";
import type { ComponentPropsWithRef, MouseEvent } from "react";
import { GreyColors } from "@/components/ro-ru/colors";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { pressable } from "./pressable";

export interface CloseXProps extends Omit<ComponentPropsWithRef<"svg">, "onClick"> {
  color?: string;
  onClick: (event: MouseEvent<SVGSVGElement>) => void;
}

/**
 * The cross sets no fill, which the rect inherits, so touchArea needs pointerEvents "all" to catch
 * presses. It reaches 10 units past the 24-unit drawing on each side (10 + 24 + 10 = 44), hence
 * the visible overflow.
 */
const styles = kitStyleSheet.create({
  cross: { cursor: "pointer", fill: "none", overflow: "visible" },
  // A finger needs more room than the cross.
  touchArea: {
    display: "none",
    pointerEvents: "all",
    "@media (pointer: coarse)": { display: "inline" },
  },
});

/** The close cross of dialogs, toasts and panels. */
export const CloseX = ({ color = GreyColors.smoke40, className, ...rest }: CloseXProps) => (
  <svg
    width={24}
    height={24}
    viewBox="0 0 24 24"
    {...pressable("Close")}
    {...rest}
    className={cx(kitStyleSheet.css(styles.cross), className)}
  >
    <title>Close</title>
    <rect className={kitStyleSheet.css(styles.touchArea)} x={-10} y={-10} width={44} height={44} />
    <path d="M6 6l12 12M18 6L6 18" stroke={color} strokeWidth={2} strokeLinecap="square" />
  </svg>
);
