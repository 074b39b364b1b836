import { UIColors } from "@/components/ro-ru/colors";
import { kitStyleSheet, type StyleRule } from "@/components/ro-ru/styles/kitStyleSheet";
import { toRem } from "./toRem";

/** The base of a decorative pseudo-element. */
const beforeAfter = {
  content: '""',
  display: "block",
  position: "absolute",
  width: 0,
  height: 0,
} as const;

/** Makes a block contain its floated children. */
const clearfix = { ":after": { content: '""', display: "block", clear: "both" } } as const;

/** Keeps a name on one line: what has no room ends in "…". */
const cutOff = { overflow: "hidden", textOverflow: "ellipsis", whiteSpace: "nowrap" } as const;

/** Lets a wide table scroll within the page. A shade at its right edge says that there is more. */
const scrollSideways = {
  background: [
    `linear-gradient(${UIColors.white}, ${UIColors.white}) right / 0.75rem 100% no-repeat local`,
    `linear-gradient(to left, ${UIColors.shadowTwo}, transparent) right / 0.5rem 100% no-repeat`,
  ].join(),
  overflowX: "auto",
} as const;

/** Suits clickable things that are not text. */
const uiControl = {
  userSelect: "none",
  cursor: "pointer",
  textDecoration: "none",
  outline: "none",
  ":hover": { textDecoration: "none" },
  ":focus": { outline: "none" },
  // Who moves by key must see where they are.
  ":focus-visible": { outline: `2px solid ${UIColors.primary}`, outlineOffset: "2px" },
} as const;

/** A rule to combine after a component's own, so that the caller's style wins. */
const getOverrideStyles = (style?: StyleRule): StyleRule | undefined =>
  style && kitStyleSheet.create({ override: style }).override;

export const Mixins = {
  beforeAfter,
  clearfix,
  cutOff,
  scrollSideways,
  uiControl,
  toRem,
  getOverrideStyles,
};
