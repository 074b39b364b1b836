/*
 * Gathers font sizes, weights, text colours and ready text styles. Sizes are given in pixels and
 * turned into rem, so they follow the root font size.
 */
import { UIColors } from "@/components/ro-ru/colors";
import { baseRem, toRem } from "./toRem";

/**
 * At 16 pixels per rem, 14 becomes "0.875rem". Both rg and md have that size.
 */
const sizes = {
  xxs: toRem(8),
  xs: toRem(10),
  sm: toRem(12),
  mn: toRem(13),
  rg: toRem(14),
  md: toRem(14),
  lg: toRem(16),
  xl: toRem(20),
  xxl: toRem(24),
  xxxl: toRem(28),
  xxxxl: toRem(32),
} as const;

/**
 * Lengths in em, as in infoText, follow the text around them instead.
 */
export const Typography = {
  baseRem,
  base: {
    fontFamily: '"Helvetica Neue", Helvetica, Arial, sans-serif',
    fontSize: sizes.rg,
    color: UIColors.regular,
    lineHeight: 1.2,
  },
  sizes,
  weights: { bold: 700, medium: 500, regular: 400, light: 300 },
  colors: { primary: UIColors.regular, secondary: UIColors.medium, tertiary: UIColors.lighter },
  /** A small note beside a heading. */
  infoText: {
    color: UIColors.light,
    fontSize: "0.7em",
    fontWeight: 500,
    display: "inline-block",
    marginLeft: "0.5em",
    lineHeight: 1,
  },
  /** Suits the help that stands under a control. */
  helpText: {
    fontSize: sizes.mn,
    color: UIColors.regular,
    lineHeight: 1.38,
    letterSpacing: "-0.2px",
  },
} as const;
