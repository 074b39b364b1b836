/*
 * Lays out the inside of a button from the button's own look. Colour and size pick the spinner's
 * colour and font size from buttonStyles, while the icon's box and gap are left to ButtonIcon. The
 * parts keep one order in the markup. An icon on the right comes from the reversed row that the
 * iconRight rule sets on the button, not from reordering here.
 */
import type { ReactNode } from "react";
import type { IconName } from "@/components/ro-ru/icon";
import { ColorSpinner } from "@/components/ro-ru/loading";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { ButtonIcon } from "./ButtonIcon";
import {
  type ButtonColor,
  type ButtonSize,
  buttonStyles,
  getSpinnerColor,
  SIZE,
} from "./buttonStyles";

export interface ButtonContentProps {
  children?: ReactNode;
  color?: ButtonColor;
  /**
   * Passed on to ButtonIcon: true gives the icon a gap beside the label, false centres it.
   */
  hasLabel: boolean;
  hollow?: boolean;
  icon?: IconName;
  iconClassName?: string;
  iconRight?: boolean;
  link?: boolean;
  loading?: boolean;
  /**
   * Falls back to "rg", as getBtnClasses does, so spinner and font agree when no size is given.
   */
  size?: ButtonSize;
}

/** Spinner, icon and label, in this order. */
export const ButtonContent = ({
  children,
  color = "default",
  hasLabel,
  hollow,
  icon,
  iconClassName,
  iconRight,
  link,
  loading,
  size = "rg",
}: ButtonContentProps) => {
  // In a reversed row the spinner, first in the markup, ends up at the right edge. Its margin must
  // then be on its left, so spinnerRight follows spinner to replace it.
  const { spinner, spinnerRight } = buttonStyles;
  return (
    <>
      {loading && (
        <ColorSpinner
          className={kitStyleSheet.css(spinner, iconRight && spinnerRight)}
          color={getSpinnerColor(color, link, hollow)}
          size={SIZE[size]}
        />
      )}
      {icon && (
        <ButtonIcon
          className={iconClassName}
          hasLabel={hasLabel}
          icon={icon}
          isRight={iconRight}
          size={size}
        />
      )}
      {/* One box, or a reversed row would turn the order of its parts too. */}
      {iconRight && hasLabel ? <span>{children}</span> : children}
    </>
  );
};
