import { Button } from "@/components/ro-ru/button";
import { Dialog } from "@/components/ro-ru/modal";

interface DeleteFieldDialogProps {
  name: string;
  isDeleting?: boolean;
  onClose: () => void;
  onConfirm: () => void;
}

export const DeleteFieldDialog = ({
  name,
  isDeleting,
  onClose,
  onConfirm,
}: DeleteFieldDialogProps) => (
  <Dialog
    dialogHeading="Are you sure?"
    dialogBody={`By deleting the field "${name}" you will delete all data associated with the field including crops and activities`}
    dialogControls={
      <>
        <Button color="primary" link onClick={onClose}>
          Cancel
        </Button>
        <Button color="danger" disabled={isDeleting} onClick={onConfirm}>
          Confirm
        </Button>
      </>
    }
    onClose={onClose}
  />
);
