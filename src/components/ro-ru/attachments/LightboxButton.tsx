/*
 * Draws one control of the lightbox, whose place picks the style and with it the grid cell.
 */
import type { MouseEventHandler } from "react";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { imageCarouselStyles } from "./imageCarouselStyles";

interface LightboxButtonProps {
  /** The sign that stands for it. */
  children: string;
  /**
   * Read out in place of the sign, since "×" or "‹" says little when spoken.
   */
  label: string;
  onClick: MouseEventHandler;
  place: "back" | "close" | "next";
}

/** A control beside the picture. */
export const LightboxButton = ({ children, label, onClick, place }: LightboxButtonProps) => (
  <button
    aria-label={label}
    className={kitStyleSheet.css(imageCarouselStyles[place])}
    onClick={onClick}
    type="button"
  >
    {children}
  </button>
);
