import { Button, CancelButton } from "@/components/ro-ru/button";
import { Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { narrow } from "@/components/ro-ru/styles/mediaQueries";

interface FormButtonsProps {
  /** Whether there is somebody to be told of the work, and the user may do so. */
  canNotify: boolean;
  canSave: boolean;
  /** Some of the activities are stored: there is less to give up. */
  isPartlyStored: boolean;
  isEdited: boolean;
  isSaving: boolean;
  isWorkOrder: boolean;
  onClose: () => void;
  onDelete?: () => void;
  onSave: (shouldNotify: boolean) => void;
}

const styles = kitStyleSheet.create({
  // The keys reach the main button first.
  buttons: {
    alignItems: "center",
    display: "flex",
    flexDirection: "row-reverse",
    gap: Spacing.regular,
    [narrow]: { alignItems: "stretch", flexDirection: "column", gap: Spacing.small },
  },
  danger: { marginRight: "auto", [narrow]: { marginRight: 0 } },
});

const getSaveText = ({ isEdited, isSaving, isWorkOrder }: FormButtonsProps) => {
  if (isSaving) return "Saving...";
  if (isEdited) return "Update";
  return isWorkOrder ? "Assign" : "Log activity";
};

/** What can be done with the filled-in form. */
export const FormButtons = (props: FormButtonsProps) => {
  const { canNotify, canSave, isEdited, isPartlyStored, onClose, onDelete, onSave } = props;
  return (
    <div className={kitStyleSheet.css(styles.buttons)}>
      {canNotify && (
        <Button color="primary" disabled={!canSave} onClick={() => onSave(true)}>
          {isEdited ? "Update & notify" : "Assign & notify"}
        </Button>
      )}
      <Button color="primary" disabled={!canSave} onClick={() => onSave(false)}>
        {getSaveText(props)}
      </Button>
      <CancelButton onClick={onClose}>{isPartlyStored ? "Close" : "Cancel"}</CancelButton>
      {onDelete && (
        <Button className={kitStyleSheet.css(styles.danger)} color="danger" link onClick={onDelete}>
          Delete activity
        </Button>
      )}
    </div>
  );
};
