import { Button, CancelButton } from "@/components/ro-ru/button";
import { Spacing } from "@/components/ro-ru/constants";
import { SaveButton } from "@/components/ro-ru/form";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { narrow } from "@/components/ro-ru/styles/mediaQueries";

interface FormButtonsProps {
  /** Whether there is somebody to be told of the work, and the user may do so. */
  canNotify: boolean;
  /** Something else is under way, for which the form waits. */
  isBusy: boolean;
  isComplete: boolean;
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
  const { canNotify, isBusy, isComplete, isEdited, isPartlyStored, onClose, onDelete, onSave } =
    props;
  const saving = { disabled: isBusy || props.isSaving, isIncomplete: !isComplete };
  return (
    <div className={kitStyleSheet.css(styles.buttons)}>
      {canNotify && (
        <SaveButton {...saving} onClick={() => onSave(true)}>
          {isEdited ? "Update & notify" : "Assign & notify"}
        </SaveButton>
      )}
      <SaveButton {...saving} onClick={() => onSave(false)}>
        {getSaveText(props)}
      </SaveButton>
      <CancelButton onClick={onClose}>{isPartlyStored ? "Close" : "Cancel"}</CancelButton>
      {onDelete && (
        <Button className={kitStyleSheet.css(styles.danger)} color="danger" link onClick={onDelete}>
          Delete activity
        </Button>
      )}
    </div>
  );
};
