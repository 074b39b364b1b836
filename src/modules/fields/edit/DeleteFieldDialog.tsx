/*
 * Asks for confirmation before a field is deleted, naming it in the question; closing and
 * confirming are passed straight on to the caller.
 */
import { ConfirmDialog } from "../ConfirmDialog";

interface DeleteFieldDialogProps {
  name: string;
  isDeleting?: boolean;
  onClose: () => void;
  onConfirm: () => void;
}

export const DeleteFieldDialog = ({ name, isDeleting, ...answers }: DeleteFieldDialogProps) => (
  <ConfirmDialog
    {...answers}
    color="danger"
    isBusy={isDeleting}
    question={`By deleting the field "${name}" you will delete all data associated with the field including crops and activities`}
  />
);
