import { useAsyncFn } from "@/hooks/useAsyncFn";
import { ConfirmDialog } from "../ConfirmDialog";

interface DeleteGroupDialogProps {
  question: string;
  onClose: () => void;
  /** Rejects when nothing was deleted. */
  onConfirm: () => Promise<void>;
}

/** Asks before a group is deleted, and stays open when that fails. */
export const DeleteGroupDialog = ({ question, onClose, onConfirm }: DeleteGroupDialogProps) => {
  const [{ loading }, confirm] = useAsyncFn(async () => {
    await onConfirm();
    onClose();
  }, [onClose, onConfirm]);

  return (
    <ConfirmDialog
      color="primary"
      isBusy={loading}
      question={question}
      onClose={onClose}
      onConfirm={confirm}
    />
  );
};
