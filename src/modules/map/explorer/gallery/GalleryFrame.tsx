/*
 * Lays out the gallery's parts in a column on a dark ground.
 */
import type { ReactNode } from "react";
import { Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

/**
 * The height is at least a fifth of the parent's, and never below 5rem.
 */
const { frame } = kitStyleSheet.create({
  frame: {
    backgroundColor: "rgb(23, 24, 28)",
    display: "flex",
    flex: "none",
    flexDirection: "column",
    justifyContent: "center",
    minHeight: "max(20%, 5rem)",
    padding: `${Spacing.xsmall} ${Spacing.regular}`,
  },
});

/** The dark strip below the map. */
export const GalleryFrame = ({ children }: { children?: ReactNode }) => (
  <div className={kitStyleSheet.css(frame)}>{children}</div>
);
