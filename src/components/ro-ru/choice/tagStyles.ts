/*
 * Styles a tag that is chosen through an input lying invisibly over it. The tag is the positioned
 * box, the input fills it and lets pointer clicks through to the tag, and the selected rule adds
 * the same filled look that a pressed tag shows.
 */
import { UIColors } from "@/components/ro-ru/colors";
import { BorderRadius, Borders, Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

/**
 * Shared by the pressed and the selected state, so that a tag doesn't change its look when a press
 * becomes a selection. Only the border's colour is replaced, so its width stays and the tag keeps
 * its size.
 */
const filled = {
  backgroundColor: UIColors.primary,
  borderColor: UIColors.primary,
  color: UIColors.white,
};

export const tagStyles = kitStyleSheet.create({
  tags: { display: "flex", flexWrap: "wrap" },
  tag: {
    alignItems: "center",
    backgroundColor: UIColors.white,
    border: Borders.regular,
    borderRadius: BorderRadius.medium,
    color: Typography.colors.primary,
    cursor: "pointer",
    display: "inline-flex",
    fontSize: Typography.sizes.rg,
    justifyContent: "center",
    lineHeight: 1,
    margin: `0 ${Spacing.xsmall} ${Spacing.xsmall} 0`,
    padding: Spacing.small,
    position: "relative",
    userSelect: "none",
    ":active": filled,
  },
  selected: {
    ...filled,
    ":hover": { backgroundColor: `color-mix(in srgb, ${UIColors.primary} 95%, white)` },
  },
  // Shows nothing but who has the focus, and is there for the keyboard and the screen reader.
  input: {
    appearance: "none",
    borderRadius: BorderRadius.medium,
    height: "100%",
    inset: 0,
    margin: 0,
    pointerEvents: "none",
    position: "absolute",
    width: "100%",
    ":focus-visible": { outline: `2px solid ${UIColors.primary}`, outlineOffset: 3 },
  },
});
