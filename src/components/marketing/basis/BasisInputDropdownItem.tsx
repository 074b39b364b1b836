/*
 * Draws one choice as a button with an icon, a title and a line of explanation. Whether it is the
 * current choice comes from the owner, and the look follows from that alone: a choice still open
 * is coloured and shows a pointer, the current one is plain and carries a check mark.
 */
import { GreyColors, UIColors } from "@/components/ro-ru/colors";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { Icon, IconContainer, type IconName } from "@/components/ro-ru/icon";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

interface BasisInputDropdownItemProps {
  icon: IconName;
  /**
   * Changes the look and aria-pressed, but doesn't disable the button: a click on the current
   * choice still calls onClick.
   */
  isChosen: boolean;
  onClick: () => void;
  text: string;
  title: string;
}

const styles = kitStyleSheet.create({
  item: {
    display: "flex",
    alignItems: "center",
    gap: Spacing.small,
    width: "100%",
    padding: Spacing.small,
    background: "none",
    border: "none",
    textAlign: "left",
    ":hover": { backgroundColor: GreyColors.smoke97 },
  },
  other: { cursor: "pointer" },
  invitation: { color: UIColors.primary },
  words: { flexGrow: 1 },
  title: {
    display: "block",
    fontSize: Typography.sizes.rg,
    fontWeight: Typography.weights.medium,
    lineHeight: 1.4,
  },
  text: { display: "block", color: UIColors.quiet, fontSize: Typography.sizes.sm },
});

/** One of the two signs that a basis can have. */
export const BasisInputDropdownItem = ({
  icon,
  isChosen,
  onClick,
  text,
  title,
}: BasisInputDropdownItemProps) => {
  const { css } = kitStyleSheet;
  // False for the current choice, which css leaves out. The icon and the title share it, so they
  // change colour together.
  const invitation = !isChosen && styles.invitation;
  return (
    <button
      aria-pressed={isChosen}
      className={css(styles.item, !isChosen && styles.other)}
      onClick={onClick}
      type="button"
    >
      <IconContainer className={css(invitation)} icon={icon} size="medium" />
      <span className={css(styles.words)}>
        <span className={css(styles.title, invitation)}>{title}</span>
        <span className={css(styles.text)}>{text}</span>
      </span>
      {isChosen && (
        <IconContainer size="regular">
          <Icon icon="check" />
        </IconContainer>
      )}
    </button>
  );
};
