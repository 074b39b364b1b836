/*
 * Draws one button of a menu: an optional icon, the text, an optional description and, for the
 * chosen entry, a check mark. It keeps no state: the owner passes the chosen value in and learns
 * of a press through the click event, whose button holds the entry's value in a data attribute.
 * Being chosen and being disabled are worked out apart from each other, so an entry can show both.
 */
import type { MouseEvent } from "react";
import { GreyColors, UIColors } from "@/components/ro-ru/colors";
import { Mixins, Spacing } from "@/components/ro-ru/constants";
import { Icon, type IconName } from "@/components/ro-ru/icon";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

interface TypeOptionProps {
  text: string;
  description?: string;
  icon?: IconName;
  value?: string;
  /** The value of the chosen option. */
  selected?: string;
  /**
   * Changes the look alone: the text turns pale, the description goes, and an icon gets a lock
   * over it. The button still passes clicks on, so the owner decides what a locked entry does.
   */
  disabled?: boolean;
  /** The event's current target carries the value. */
  onClick?: (event: MouseEvent<HTMLButtonElement>) => void;
}

const styles = kitStyleSheet.create({
  option: {
    ...Mixins.uiControl,
    alignItems: "center",
    background: "none",
    border: 0,
    display: "flex",
    padding: `${Spacing.xsmall} 0`,
    textAlign: "left",
    width: "100%",
    ":hover": { backgroundColor: GreyColors.smoke96 },
  },
  selected: { color: UIColors.primary },
  icon: { flex: "none", height: "2rem", padding: "0.25rem", position: "relative", width: "2rem" },
  darkened: { backgroundColor: "rgba(0, 0, 0, 0.35)" },
  lock: { height: 16, left: 8, position: "absolute", top: 8 },
  text: { flex: 1, marginLeft: "0.5em" },
  light: { color: UIColors.quiet },
  description: { color: UIColors.quiet, fontSize: "0.75rem" },
  check: { flex: "none", width: "1.5rem" },
});

/** An entry of a menu of map layer types. */
export const TypeOption = ({
  text,
  description,
  icon,
  value,
  selected,
  disabled = false,
  onClick,
}: TypeOptionProps) => {
  const { css } = kitStyleSheet;
  // An entry without a value counts as chosen while nothing is selected, since undefined equals
  // undefined.
  const isSelected = selected === value;
  return (
    <button
      type="button"
      aria-pressed={isSelected}
      className={css(styles.option, isSelected && styles.selected)}
      data-value={value}
      onClick={onClick}
    >
      <span className={css(styles.icon, icon && disabled && styles.darkened)}>
        {icon && <Icon icon={icon} />}
        {icon && disabled && (
          <img className={css(styles.lock)} src="/images/map/thumb-lock-12x14.svg" alt="Locked" />
        )}
      </span>
      <span className={css(styles.text, disabled && styles.light)}>
        {text}
        {description && !disabled && (
          <div className={`font-size-s ${css(styles.description)}`}>{description}</div>
        )}
      </span>
      {isSelected && <Icon className={css(styles.check)} icon="check" />}
    </button>
  );
};
