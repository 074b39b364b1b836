/*
 * Holds the looks of the drop-down list as small styles that `Select` combines by its props. The
 * browser's own arrow is switched off and a drawn caret takes its place, which lets clicks through
 * to the select. The text size can be replaced by name and has a lower limit on narrow screens.
 */
import { UIColors } from "@/components/ro-ru/colors";
import { BorderRadius, Borders, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

/** A phone zooms into a field with smaller text as soon as it has the focus. */
const getFontSize = (fontSize: string) => ({
  fontSize,
  "@media (max-width: 30em)": { fontSize: `max(${fontSize}, ${Typography.sizes.lg})` },
});

/**
 * The caret is a box of no size whose top border alone has a color: 4 pixels to each side and 4
 * down make a triangle 8 wide and 4 high. Its margin of -2, half that height, centers it. The
 * wider right padding of the select keeps text from running under it.
 */
export const selectStyles = kitStyleSheet.create({
  wrapper: {
    color: UIColors.medium,
    display: "inline-block",
    margin: 0,
    maxWidth: "100%",
    position: "relative",
  },
  legacyWrapper: { width: "auto" },
  blockWrapper: { display: "block", width: "100%" },
  select: {
    appearance: "none",
    backgroundColor: UIColors.white,
    border: Borders.regular,
    borderRadius: BorderRadius.small,
    color: UIColors.regular,
    cursor: "pointer",
    display: "inline-block",
    fontFamily: "inherit",
    ...getFontSize(Typography.sizes.rg),
    fontWeight: Typography.weights.medium,
    lineHeight: 1.2,
    margin: 0,
    maxWidth: "100%",
    outline: "none",
    padding: "0.5em 2em 0.5em 0.8em",
    textAlign: "left",
    userSelect: "none",
    width: "100%",
    ":focus-visible": { borderColor: UIColors.primary },
  },
  // Large text needs the room of the padding.
  controlHeight: { height: "2.5rem", paddingBottom: 0, paddingTop: 0 },
  primary: {
    borderBottom: `1px solid ${UIColors.primary}`,
    borderRadius: 0,
    color: UIColors.primary,
  },
  minimal: {
    background: "transparent",
    border: "none",
    borderRadius: 0,
    boxShadow: "none",
    paddingLeft: 0,
    paddingRight: "1.75em",
  },
  block: { display: "block", width: "100%" },
  error: { backgroundColor: UIColors.white, border: `2px solid ${UIColors.danger}` },
  disabled: { cursor: "not-allowed", opacity: 0.5 },
  caret: {
    borderColor: `${UIColors.medium} transparent transparent`,
    borderStyle: "solid",
    borderWidth: "4px 4px 0",
    height: 0,
    marginTop: -2,
    pointerEvents: "none",
    position: "absolute",
    right: 10,
    top: "50%",
    width: 0,
  },
});

/**
 * `SelectSize` is taken from these keys, so an entry added here is at once a size that `Select`
 * accepts.
 */
const sizes = {
  xxl: Typography.sizes.xxl,
  xl: Typography.sizes.xl,
  l: Typography.sizes.lg,
  m: Typography.sizes.md,
  s: Typography.sizes.sm,
  xs: Typography.sizes.xs,
} as const;

export type SelectSize = keyof typeof sizes;

/**
 * Without a size this gives undefined, and the select keeps the one in its base style.
 */
export const getSelectSize = (size?: SelectSize) => size && getFontSize(sizes[size]);
