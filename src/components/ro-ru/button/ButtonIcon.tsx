/*
 * Draws an icon in a square box whose side and gap follow the button's size. The rules for each
 * size are built once, when the module loads, and a render only looks them up.
 */
import { cx } from "@emotion/css";
import { mapValues } from "lodash-es";
import { Icon, type IconName } from "@/components/ro-ru/icon";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { type ButtonSize, buttonStyles, iconSizes } from "./buttonStyles";

interface ButtonIconProps {
  icon: IconName;
  className?: string;
  hasLabel: boolean;
  /** The icon stands after the label. */
  isRight?: boolean;
  size: ButtonSize;
}

/**
 * Without flexShrink 0 a long label would squeeze the square.
 */
const boxes = mapValues(iconSizes, ({ box }) => ({ flexShrink: 0, height: box, width: box }));
const gaps = mapValues(iconSizes, ({ gap }) => ({ marginRight: gap }));
const styles = kitStyleSheet.create({
  alone: { margin: "0 auto" },
  right: { marginLeft: "0.25rem" },
});

/**
 * Sizes whose icons get thicker lines. A new small size has to be added by hand, as the type
 * checker does not ask for it.
 */
const boldSizes: ButtonSize[] = ["xs", "sm", "mn"];

export const ButtonIcon = ({ icon, className, hasLabel, isRight, size }: ButtonIconProps) => {
  // The margin goes on the side that faces the label. On the right it is 0.25rem for every size;
  // on the left it comes from iconSizes.
  const besideLabel = isRight ? styles.right : gaps[size];
  const bold = boldSizes.includes(size) && kitStyleSheet.css(buttonStyles.boldIcon);
  return (
    <span className={kitStyleSheet.css(boxes[size], hasLabel ? besideLabel : styles.alone)}>
      <Icon icon={icon} className={cx(bold, className)} />
    </span>
  );
};
