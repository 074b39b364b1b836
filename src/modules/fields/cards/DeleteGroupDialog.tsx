import { Button } from "@/components/ro-ru/button";
import { Dialog } from "@/components/ro-ru/modal";
import { useAsyncFn } from "@/hooks/useAsyncFn";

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
    <Dialog
      dialogHeading="Are you sure?"
      dialogBody={question}
      dialogControls={
        <>
          <Button color="primary" link onClick={onClose}>
            Cancel
          </Button>
          <Button color="primary" disabled={loading} onClick={confirm}>
            Confirm
          </Button>
        </>
      }
      onClose={onClose}
    />
  );
};
