/*
 * Turns the look of a button into class names. The tables for colours and sizes are the source:
 * rules for each entry are derived from them once, when the module loads, and getBtnClasses picks
 * and stacks the ones that a given look needs. The order of stacking matters, because many rules
 * set the same properties. Other buttons read the same tables for their icons, spinners and
 * borders, so a change to an entry shows there too.
 */
import { cx } from "@emotion/css";
import { mapValues } from "lodash-es";
import type { CSSProperties } from "react";
import { GreyColors, UIColors } from "@/components/ro-ru/colors";
import { BorderRadius, Mixins, Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet, type StyleRule } from "@/components/ro-ru/styles/kitStyleSheet";
import { largeText } from "@/components/ro-ru/styles/mediaQueries";
import { scaleLightness, scaleSaturation } from "@/lib/colors";

/**
 * A new colour needs an entry in COLOR; the tables derived from it, here and in DropdownButton,
 * then follow by themselves.
 */
export type ButtonColor = "default" | "primary" | "secondary" | "danger" | "white";
/**
 * Keys both SIZE and iconSizes, and the type checker asks for a new size in each of them.
 */
export type ButtonSize = "xl" | "lg" | "md" | "rg" | "mn" | "sm" | "xs";

/** What decides how a button looks. */
export interface ButtonLook {
  color?: ButtonColor;
  size?: ButtonSize;
  hollow?: boolean;
  link?: boolean;
  raised?: boolean;
  lightWeight?: boolean;
  display?: "inline" | "block";
  hasIcon?: boolean;
  /**
   * Counts as true when left out. It matters only together with hasIcon, where false centres the
   * icon and narrows the side padding.
   */
  hasLabel?: boolean;
  iconRight?: boolean;
  /**
   * Lays the button out as a flex row, as an icon does, because the spinner stands beside the
   * label.
   */
  loading?: boolean;
  disabled?: boolean;
  /**
   * On a link button, giving this or `style` also drops the wider touch area.
   */
  className?: string;
  style?: CSSProperties;
}

interface ColorRoles {
  background: string;
  text: string;
  border: string;
  /** Text of the link and hollow looks. */
  link: string;
}

/**
 * Solid buttons use background, text and border; link and hollow ones use `link` alone for their
 * text. The two can differ: secondary text is in the primary colour when solid, but in the regular
 * one when hollow. White turns to white text without a ground, so its link look needs a dark
 * surface behind it.
 */
export const COLOR: Record<ButtonColor, ColorRoles> = {
  default: {
    background: GreyColors.smoke98,
    text: UIColors.regular,
    border: GreyColors.smoke80,
    link: UIColors.regular,
  },
  primary: {
    background: UIColors.primary,
    text: UIColors.white,
    border: UIColors.primary,
    link: UIColors.primary,
  },
  secondary: {
    background: UIColors.white,
    text: UIColors.primary,
    border: GreyColors.smoke80,
    link: UIColors.regular,
  },
  danger: {
    background: scaleSaturation(UIColors.danger, 0.9),
    text: UIColors.white,
    border: UIColors.danger,
    link: UIColors.danger,
  },
  white: {
    background: UIColors.white,
    text: UIColors.regular,
    border: UIColors.white,
    link: UIColors.white,
  },
};

/** The font size of each size of button. */
export const SIZE: Record<ButtonSize, string> = {
  xl: Typography.sizes.xl,
  lg: Typography.sizes.lg,
  md: Typography.sizes.md,
  rg: Typography.sizes.rg,
  mn: Typography.sizes.mn,
  sm: Typography.sizes.sm,
  xs: Typography.sizes.xs,
};

/** The icon's square box and the gap between it and the label. */
export const iconSizes: Record<ButtonSize, { box: string; gap: string }> = {
  xl: { box: Spacing.xlarge, gap: Spacing.minor },
  lg: { box: Spacing.large, gap: Spacing.small },
  md: { box: Spacing.large, gap: Spacing.xsmall },
  rg: { box: Spacing.large, gap: Spacing.xsmall },
  mn: { box: Spacing.minor, gap: Spacing.xsmall },
  sm: { box: Spacing.small, gap: Spacing.xxsmall },
  xs: { box: Spacing.xsmall, gap: Spacing.xxsmall },
};

/**
 * The order of the rules in this object decides nothing; the order in getBtnClasses does.
 * iconRight reverses a flex row and so has no effect on a plain inline-block button. The touch
 * area is an absolutely placed pseudo-element, which widens what a finger can hit without moving
 * the neighbours.
 */
export const buttonStyles = kitStyleSheet.create({
  base: {
    ...Mixins.uiControl,
    backgroundColor: GreyColors.smoke98,
    border: `1px solid ${GreyColors.smoke80}`,
    borderRadius: BorderRadius.small,
    boxShadow: "none",
    color: UIColors.regular,
    display: "inline-block",
    fontFamily: "inherit",
    fontWeight: Typography.weights.medium,
    lineHeight: Spacing.large,
    padding: `0.4375rem ${Spacing.regular}`,
    transition: "background-color 0.5s ease",
    verticalAlign: "middle",
    whiteSpace: "nowrap",
    [largeText]: { maxWidth: "100%", whiteSpace: "normal" },
  },
  link: {
    background: "none",
    border: "none",
    boxShadow: "none",
    fontWeight: Typography.weights.medium,
    padding: 0,
    ":hover": { textDecoration: "underline" },
  },
  // A finger needs more room than a line of text.
  widerTouch: {
    "@media (pointer: coarse)": {
      position: "relative",
      ":after": { content: '""', inset: `-${Spacing.xsmall} 0`, position: "absolute" },
    },
  },
  raised: {
    boxShadow: "0 2px 4px 0 rgba(0, 0, 0, 0.1)",
    ":hover": { boxShadow: "0 2px 4px 0 rgba(0, 0, 0, 0.3)" },
  },
  disabled: { cursor: "default", opacity: 0.5, pointerEvents: "none" },
  hollow: {
    border: `1px solid ${GreyColors.smoke90}`,
    transition: "border-color 0.5s ease",
    ":hover": { borderColor: "currentColor" },
  },
  withIcon: { alignItems: "center", display: "inline-flex" },
  // An inline box would add its margin to its neighbour's, and what lies below would move.
  blockWithIcon: { display: "flex" },
  iconWithoutLabel: {
    justifyContent: "center",
    paddingLeft: Spacing.small,
    paddingRight: Spacing.small,
  },
  iconRight: { flexDirection: "row-reverse" },
  lightWeight: { fontWeight: Typography.weights.regular },
  // Nobody can press paper. What reads as text may be a name or a figure, and stays.
  screenOnly: { "@media print": { display: "none" } },
  // Thin lines vanish in a small icon.
  boldIcon: { stroke: "currentColor", strokeWidth: 1, "> g": { strokeWidth: 3 } },
  spinner: { flexShrink: 0, margin: `0 ${Spacing.xsmall} 0 0` },
  spinnerRight: { margin: `0 0 0 ${Spacing.xsmall}` },
});

/**
 * In the block look, justifyContent waits for a flex container: it does nothing under display
 * block, and centres icon and label once blockWithIcon is added.
 */
const displays = kitStyleSheet.create({
  inline: { display: "inline-flex", marginLeft: "0.5em", marginRight: "0.5em" },
  block: {
    display: "block",
    justifyContent: "center",
    marginBottom: "1em",
    padding: `${Spacing.small} ${Spacing.regular}`,
    textAlign: "center",
    width: "100%",
    ":last-child": { marginBottom: 0 },
  },
});

/**
 * Any other value, or none, adds no rule and leaves the base look's inline-block.
 */
const getButtonDisplay = (variant?: string): StyleRule | undefined =>
  variant === "inline" || variant === "block" ? displays[variant] : undefined;

const fontSizes = mapValues(SIZE, (fontSize): StyleRule => ({ fontSize }));

const getButtonSize = (size: ButtonSize): StyleRule => fontSizes[size];

/**
 * Hover and press share one shade of the text, 0.95 of its lightness, as there is no ground to
 * change.
 */
const textOnly = ({ link }: ColorRoles): StyleRule => {
  const pressed = { color: scaleLightness(link, 0.95) };
  return {
    background: "none",
    border: "none",
    color: link,
    ":hover": pressed,
    ":active": pressed,
  };
};

/**
 * The ground is scaled to 1.05 of its lightness on hover and to 0.95 while pressed. Hover sets the
 * text colour again, so a rule that recolours the text must cover hover too, as the unselected one
 * in GroupedButtons does.
 */
const solid = ({ background, border, text }: ColorRoles): StyleRule => ({
  backgroundColor: background,
  border: `1px solid ${border}`,
  color: text,
  ":hover": { backgroundColor: scaleLightness(background, 1.05), color: text },
  ":active": { backgroundColor: scaleLightness(background, 0.95) },
});

/**
 * One finished rule per colour for each look, so rendering a button computes no colours.
 */
const solidColors = mapValues(COLOR, solid);
const textColors = mapValues(COLOR, textOnly);

/** The colours of the solid look, or those of the link and hollow looks. */
export const getButtonColor = (variant: ButtonColor, linkLook = false): StyleRule =>
  (linkLook ? textColors : solidColors)[variant];

/**
 * A solid button's spinner matches its text, while a button without a ground takes the colour that
 * the ground would have had. For primary that is white when solid and UIColors.primary when
 * hollow.
 */
export const getSpinnerColor = (variant: ButtonColor, link?: boolean, hollow?: boolean): string =>
  link || hollow ? COLOR[variant].background : COLOR[variant].text;

/** The class names of a button; the caller's own come last and win. */
export const getBtnClasses = ({
  color = "default",
  size = "rg",
  hasLabel = true,
  ...look
}: ButtonLook): string => {
  // Later rules have to override earlier ones. A hollow button first loses its border through the
  // colour rule and gets it back from the hollow rule, which must stay below. A block button with
  // an icon goes from block to inline-flex to flex, so blockWithIcon must follow withIcon. The
  // caller's style comes before the hollow and icon rules, so these still win over it.
  const own = kitStyleSheet.css(
    buttonStyles.base,
    look.link && buttonStyles.link,
    // The caller's own looks may place the button elsewhere.
    look.link && !look.className && !look.style && buttonStyles.widerTouch,
    getButtonDisplay(look.display),
    getButtonSize(size),
    getButtonColor(color, look.link || look.hollow),
    look.raised && buttonStyles.raised,
    look.disabled && buttonStyles.disabled,
    look.style && Mixins.getOverrideStyles({ ...look.style }),
    look.hollow && buttonStyles.hollow,
    (look.hasIcon || look.loading) && buttonStyles.withIcon,
    (look.hasIcon || look.loading) && look.display === "block" && buttonStyles.blockWithIcon,
    look.hasIcon && !hasLabel && buttonStyles.iconWithoutLabel,
    look.iconRight && buttonStyles.iconRight,
    look.lightWeight && buttonStyles.lightWeight,
    !look.link && buttonStyles.screenOnly,
  );
  // Emotion's cx merges the classes it made itself in the order given, so the caller's win
  // whichever was created first. Class names it does not know are kept as they are.
  return cx(own, look.className);
};
