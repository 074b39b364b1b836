import { cx } from "@emotion/css";
import type { ReactNode } from "react";
import { Icon, type IconName } from "@/components/ro-ru/icon";
import { ColorSpinner } from "@/components/ro-ru/loading";
import { kitStyleSheet, type StyleRule } from "@/components/ro-ru/styles/kitStyleSheet";
import {
  type ButtonColor,
  type ButtonSize,
  buttonStyles,
  getSpinnerColor,
  iconSizes,
  SIZE,
} from "./buttonStyles";

export interface ButtonContentProps {
  children?: ReactNode;
  color?: ButtonColor;
  hasLabel: boolean;
  hollow?: boolean;
  icon?: IconName;
  iconClassName?: string;
  iconRight?: boolean;
  link?: boolean;
  loading?: boolean;
  size?: ButtonSize;
}

const boldSizes: ButtonSize[] = ["xs", "sm", "mn"];

const iconMargin = (size: ButtonSize, { hasLabel, iconRight }: ButtonContentProps): StyleRule => {
  if (!hasLabel) return { margin: "0 auto" };
  return iconRight ? { marginLeft: "0.25rem" } : { marginRight: iconSizes[size].gap };
};

/** Spinner, icon and label, in this order. */
export const ButtonContent = (props: ButtonContentProps) => {
  const {
    children,
    color = "default",
    icon,
    iconRight,
    link,
    loading,
    hollow,
    size = "rg",
  } = props;
  const { box } = iconSizes[size];
  const iconBox = kitStyleSheet.css(
    buttonStyles.iconBox,
    { width: box, height: box },
    iconMargin(size, props),
  );
  const bold = boldSizes.includes(size) && kitStyleSheet.css(buttonStyles.boldIcon);

  return (
    <>
      {loading && (
        <ColorSpinner
          className={kitStyleSheet.css(
            buttonStyles.spinner,
            iconRight && buttonStyles.spinnerRight,
          )}
          color={getSpinnerColor(color, link, hollow)}
          size={SIZE[size]}
        />
      )}
      {icon && (
        <span className={iconBox}>
          <Icon icon={icon} className={cx(bold, props.iconClassName)} />
        </span>
      )}
      {/* One box, or a reversed row would turn the order of its parts too. */}
      {iconRight ? <span>{children}</span> : children}
    </>
  );
};
