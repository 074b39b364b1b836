/*
 * Shows a chevron button that reports its state but doesn't hold it: the caller passes `expanded`
 * and changes it in `toggleRow`. The label stays the same in both states, so `aria-expanded` is
 * what tells them apart for a screen reader.
 */
import { cx } from "@emotion/css";
import { IconContainer } from "@/components/ro-ru/icon";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

interface ExpansionCellProps {
  className?: string;
  expanded: boolean;
  toggleRow: () => void;
}

/**
 * The icon is a block because a transform has no effect on an inline element.
 */
const styles = kitStyleSheet.create({
  button: { padding: 0, background: "none", border: "none", color: "inherit", cursor: "pointer" },
  icon: { display: "block", transition: "transform 200ms ease-in" },
  expanded: { transform: "rotate(180deg)" },
});

/** Opens and closes what belongs to a row or a card. */
export const ExpansionCell = ({ className, expanded, toggleRow }: ExpansionCellProps) => {
  const { css } = kitStyleSheet;
  return (
    <button
      aria-expanded={expanded}
      aria-label="Details"
      className={cx(css(styles.button), className)}
      onClick={toggleRow}
      type="button"
    >
      <IconContainer
        className={css(styles.icon, expanded && styles.expanded)}
        icon="chevronDown"
        size="xlarge"
      />
    </button>
  );
};
