/*
 * Shows an input as a list row, which can be edited by those who may write inputs. For them the
 * whole row is a click area and an Edit button stands at its end, both leading to the same address
 * or callback. For others the row has no click handler, no pointer cursor and no button.
 */
import { Button } from "@/components/ro-ru/button";
import { clickArea } from "@/components/ro-ru/clickable";
import { Borders, Mixins, Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { styles as settingsStyles } from "@/components/settings";
import { usePermissions } from "@/hooks";
import { History } from "@/lib/history";

const styles = kitStyleSheet.create({
  item: {
    alignItems: "center",
    borderBottom: Borders.light,
    display: "flex",
    gap: Spacing.regular,
    justifyContent: "space-between",
    padding: `${Spacing.small} 0`,
  },
  editable: { cursor: "pointer" },
  text: { minWidth: 0 },
  line: { ...Mixins.cutOff, display: "block" },
});

interface InputItemProps {
  title: string;
  sub: string;
  /** Where the input is changed, or else what opens its editor. */
  href?: string;
  onEdit?: () => void;
}

export const InputItem = ({ href, onEdit, sub, title }: InputItemProps) => {
  const { css } = kitStyleSheet;
  const { canWrite } = usePermissions();
  const isEditable = canWrite("inputs");
  // An address wins over `onEdit`, which the row calls only when `href` is missing or empty. With
  // neither, a click on the row does nothing.
  const open = () => (href ? History.navigate(href, { trigger: true }) : onEdit?.());
  return (
    <li
      {...clickArea(isEditable ? open : undefined)}
      className={css(styles.item, isEditable && styles.editable)}
    >
      <div className={css(styles.text)}>
        <div className={css(styles.line)}>{title}</div>
        <small className={css(styles.line, settingsStyles.lightText)}>{sub}</small>
      </div>
      {isEditable && (
        <Button aria-label={`Edit ${title}`} color="secondary" href={href} onClick={onEdit}>
          Edit
        </Button>
      )}
    </li>
  );
};
