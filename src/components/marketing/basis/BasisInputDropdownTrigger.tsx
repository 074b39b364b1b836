/*
 * Draws the button that stands as a prefix in the amount field: an icon for the sign, a chevron
 * for the state of the list, and the dollar sign. Both sign and open state belong to the owner, so
 * a click changes nothing here until the owner draws it anew.
 */
import { GreyColors, UIColors } from "@/components/ro-ru/colors";
import { BorderRadius, Spacing, Typography } from "@/components/ro-ru/constants";
import { Icon } from "@/components/ro-ru/icon";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { POS, type Sign } from "./signs";

interface BasisInputDropdownTriggerProps {
  disabled: boolean;
  /**
   * Turns the chevron and sets aria-expanded, by which the tests find the closed trigger.
   */
  isOpen: boolean;
  onClick: () => void;
  sign: Sign;
}

const styles = kitStyleSheet.create({
  trigger: {
    display: "flex",
    flexShrink: 0,
    alignItems: "center",
    gap: Spacing.xsmall,
    height: "2.25rem",
    padding: `0 ${Spacing.xsmall} 0 ${Spacing.xxsmall}`,
    background: "none",
    border: "none",
    color: UIColors.medium,
    fontSize: Typography.sizes.rg,
    cursor: "pointer",
    ":disabled": { cursor: "default" },
  },
  sign: {
    display: "flex",
    alignItems: "center",
    gap: Spacing.xxsmall,
    padding: Spacing.xxsmall,
    backgroundColor: GreyColors.smoke95,
    borderRadius: BorderRadius.medium,
  },
  icon: { width: Spacing.regular, height: Spacing.regular },
});

/** Shows the sign before the amount, and opens the list of signs. */
export const BasisInputDropdownTrigger = ({
  disabled,
  isOpen,
  onClick,
  sign,
}: BasisInputDropdownTriggerProps) => {
  const icon = kitStyleSheet.css(styles.icon);
  // The sign is visible only as an icon, so the label puts it into words for screen readers, in
  // place of the "$" inside. The button type keeps a click from submitting a form around the
  // field.
  return (
    <button
      aria-expanded={isOpen}
      aria-label={sign === POS ? "Positive basis" : "Negative basis"}
      className={kitStyleSheet.css(styles.trigger)}
      disabled={disabled}
      onClick={onClick}
      type="button"
    >
      <span className={kitStyleSheet.css(styles.sign)}>
        <Icon className={icon} icon={sign === POS ? "circleAdd" : "circleRemove"} />
        <Icon className={icon} icon={isOpen ? "chevronUp" : "chevronDown"} />
      </span>
      $
    </button>
  );
};
