/*
 * Lays the lightbox out as a grid of three by three cells, with the picture in the middle, a
 * control at each side, closing at the top right and the actions below.
 */
import { UIColors } from "@/components/ro-ru/colors";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

const control = {
  background: "none",
  border: "none",
  color: UIColors.medium,
  cursor: "pointer",
  fontSize: "2.5rem",
  fontWeight: Typography.weights.light,
  lineHeight: 1,
  minHeight: "3rem",
  minWidth: "3rem",
  padding: 0,
  ":focus-visible": { outlineOffset: -4 },
  ":hover": { color: UIColors.dark },
};

/**
 * The keys close, back and next are looked up by a button's place, so they have to keep these
 * names. The zero minimum of the middle column lets a wide picture shrink.
 */
export const imageCarouselStyles = kitStyleSheet.create({
  frame: {
    display: "grid",
    gridTemplateAreas: '". picture close" "back picture next" ". actions ."',
    gridTemplateColumns: "3rem minmax(0, 1fr) 3rem",
    gridTemplateRows: "auto 1fr auto",
    minHeight: "16rem",
    padding: Spacing.xsmall,
  },
  close: { ...control, gridArea: "close" },
  back: { ...control, gridArea: "back" },
  next: { ...control, gridArea: "next" },
  picture: {
    gridArea: "picture",
    justifySelf: "center",
    maxHeight: "calc(100vh - 14rem)",
    maxWidth: "100%",
    objectFit: "contain",
    alignSelf: "center",
  },
  actions: { gridArea: "actions", padding: Spacing.small, textAlign: "center" },
});
