/*
 * Opens a list of actions in a Popover, from a standard three-dot trigger or the caller's own.
 * Each option becomes a link-style row unless optionRenderer draws it. A click on a standard row
 * goes to the option's own handler if it has one, and otherwise to the menu's. The props left
 * after destructuring belong to the standard trigger, so they do nothing once children are given.
 */
import type { MouseEvent, ReactNode } from "react";
import { GreyColors, UIColors } from "@/components/ro-ru/colors";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import type { IconName } from "@/components/ro-ru/icon";
import { Popover } from "@/components/ro-ru/popover";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { Button } from "./Button";
import { buttonStyles } from "./buttonStyles";

type Click = MouseEvent<HTMLElement>;

export interface OptionShape {
  /**
   * Also the React key of a standard row, so no two options of a menu may share it.
   */
  label: string;
  color?: "primary" | "danger";
  icon?: IconName;
  onSelect?: (event: Click) => void;
}

export interface PopoverButtonProps<Option extends OptionShape = OptionShape> {
  options: readonly Option[];
  /** Hears of options without an `onSelect` of their own. */
  onSelect?: (option: Option, event: Click) => void;
  /** Draws a row in place of the standard one. */
  optionRenderer?: (option: Option, index: number) => ReactNode;
  /** Leaves the default action of a click on a row alone. */
  bypassEventHandling?: boolean;
  /**
   * Replaces the trigger's default handler, so the caller must prevent the default action where
   * that matters.
   */
  onClick?: (event: Click) => void;
  /** A trigger of the caller's own. */
  children?: ReactNode;
  primary?: boolean;
  /**
   * Just "lg" changes the trigger; "sm" and "md" look the same as no size.
   */
  size?: "sm" | "md" | "lg";
}

/**
 * The trigger is a square without padding, so its icon is centred by automatic margins. The option
 * rule stretches each row to the full width and pushes label and icon to opposite ends.
 */
export const popoverButtonStyles = kitStyleSheet.create({
  trigger: {
    backgroundColor: UIColors.white,
    height: Spacing.xxlarge,
    padding: 0,
    width: Spacing.xxlarge,
    ":hover": { backgroundColor: GreyColors.smoke97, color: UIColors.primary },
    "> :first-child": { margin: "0 auto" },
  },
  large: { height: "2.5rem", verticalAlign: "middle", width: "2.5rem" },
  primary: { color: UIColors.primary },
  option: {
    display: "flex",
    fontSize: Typography.sizes.rg,
    fontWeight: Typography.weights.medium,
    gap: Spacing.xsmall,
    justifyContent: "space-between",
    marginBottom: Spacing.regular,
    textAlign: "left",
    width: "100%",
    ":last-child": { marginBottom: 0 },
  },
});

type TriggerProps = Pick<PopoverButtonProps, "onClick" | "primary" | "size">;

/**
 * Keeps a click on the trigger from also following a link or submitting a form around it.
 */
const preventDefault = (event: Click) => event.preventDefault();

const Trigger = ({ onClick = preventDefault, primary, size }: TriggerProps) => (
  <Button
    aria-label="More options"
    className={kitStyleSheet.css(
      popoverButtonStyles.trigger,
      size === "lg" && popoverButtonStyles.large,
      primary && popoverButtonStyles.primary,
    )}
    hollow
    icon="overflowHorizontal"
    onClick={onClick}
  />
);

/** An overflow menu: a button that opens a list of things to do. */
export const PopoverButton = <Option extends OptionShape>({
  options,
  onSelect,
  optionRenderer,
  bypassEventHandling = false,
  children,
  ...trigger
}: PopoverButtonProps<Option>) => {
  // Exactly one handler runs: an option with its own onSelect is not reported to the menu as well.
  // The default action is prevented before the handler is called, so it stays prevented even if
  // the handler throws.
  const select = (option: Option, event: Click) => {
    if (!bypassEventHandling) event.preventDefault();
    if (option.onSelect) return option.onSelect(event);
    if (onSelect) return onSelect(option, event);
    // Thrown on the click, not on render, so a menu with an unhandled option still draws normally.
    throw new Error(
      "An onSelect prop is expected on either the option or the popover. Neither was provided.",
    );
  };

  // The row is reversed only if there is an icon. A lone label in a reversed row would be pushed
  // to the right end.
  const renderOption = (option: Option) => (
    <Button
      key={option.label}
      className={kitStyleSheet.css(buttonStyles.widerTouch, popoverButtonStyles.option)}
      color={option.color ?? "primary"}
      icon={option.icon}
      iconRight={Boolean(option.icon)}
      link
      onClick={(event) => select(option, event)}
    >
      {option.label}
    </Button>
  );

  // A custom renderer has to set its own keys and handle its own clicks, since `select` is wired
  // to the standard rows alone.
  return (
    <Popover content={options.map(optionRenderer ?? renderOption)}>
      {children ?? <Trigger {...trigger} />}
    </Popover>
  );
};
