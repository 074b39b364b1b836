import type { FieldValues } from "react-hook-form";
import { Button, CancelButton } from "@/components/ro-ru/button";
import { SaveButton } from "@/components/ro-ru/form";
import { ModalActionButtonGroup } from "@/components/ro-ru/modal";
import type { SchemaForm } from "./useSchemaForm";

export interface FormButtonsProps<Values extends FieldValues> {
  form: SchemaForm<Values>;
  cancelText?: string;
  deleteText?: string;
  /** The button looks off until all is right. A press marks what is wrong either way. */
  disabledUntilValid?: boolean;
  /** Something else is under way, for which the form waits. */
  isBusy?: boolean;
  /** For people who may see the record, but not change it. */
  isReadOnly?: boolean;
  /** Closes the form, which has given up by then what was on its way. */
  onClose: () => void;
  /** Asks, and deletes the record. Only for a stored one, and for who may delete it. */
  onDelete?: () => void;
  submitText?: string;
  /** "spread" puts the deletion at the far left. */
  variant?: "clustered" | "spread";
}

/** Saves a form, gives it up or deletes its record. */
export const FormButtons = <Values extends FieldValues>({
  cancelText,
  deleteText = "Delete",
  disabledUntilValid = false,
  form,
  isBusy = false,
  isReadOnly = false,
  onClose,
  onDelete,
  submitText = "Save",
  variant,
}: FormButtonsProps<Values>) => {
  // The library judges the form from the first time on that somebody has looked.
  const { isValid } = form.formState;
  const cancel = () => {
    form.giveUp();
    onClose();
  };
  return (
    <ModalActionButtonGroup variant={variant}>
      {!isReadOnly && (
        <SaveButton
          disabled={isBusy}
          form={form.id}
          isIncomplete={disabledUntilValid && !isValid}
          loading={form.isSaving}
          onAsk={form.submit}
          type="submit"
        >
          {submitText}
        </SaveButton>
      )}
      <CancelButton onClick={cancel}>{cancelText}</CancelButton>
      {onDelete && (
        <Button color="danger" disabled={isBusy || form.isSaving} link onClick={onDelete}>
          {deleteText}
        </Button>
      )}
    </ModalActionButtonGroup>
  );
};
