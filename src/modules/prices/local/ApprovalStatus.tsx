/*
 * Draws a green mark for an approved buyer, and nothing for another. Lists use the bare icon,
 * while the page of a buyer adds the word beside it.
 */
import { UIColors } from "@/components/ro-ru/colors";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { Icon, IconContainer } from "@/components/ro-ru/icon";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

interface ApprovalStatusProps {
  status: boolean;
  /** Says it in a word, too. */
  wText?: boolean;
}

const styles = kitStyleSheet.create({
  mark: {
    alignItems: "center",
    color: UIColors.green,
    display: "inline-flex",
    gap: Spacing.xxsmall,
    verticalAlign: "middle",
  },
  text: {
    fontSize: Typography.sizes.sm,
    fontWeight: Typography.weights.medium,
    letterSpacing: "0.06em",
    textTransform: "uppercase",
  },
});

/** Marks a buyer that takes grain which is offered through the program. */
export const ApprovalStatus = ({ status, wText = false }: ApprovalStatusProps) => {
  // Callers pass the buyer's flag straight in and need no condition of their own.
  if (!status) return null;
  const { css } = kitStyleSheet;
  // The icon has a title just when the word is absent; with both, "Approved" would be there twice
  // for a screen reader.
  return (
    <span className={css(styles.mark)}>
      <IconContainer>
        <Icon icon="approved" title={wText ? undefined : "Approved"} />
      </IconContainer>
      {wText && <span className={css(styles.text)}>Approved</span>}
    </span>
  );
};
