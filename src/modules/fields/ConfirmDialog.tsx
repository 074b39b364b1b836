/*
 * Puts a question with Cancel and Confirm, and leaves the rest to its caller. Confirming calls
 * `onConfirm` alone, so the dialog stays until the parent stops drawing it or closes it in that
 * callback.
 */
import { Button } from "@/components/ro-ru/button";
import { Dialog } from "@/components/ro-ru/modal";
import { Cluster } from "@/components/ro-ru/page";

interface ConfirmDialogProps {
  question: string;
  /** Of the button that confirms. */
  color: "danger" | "primary";
  /**
   * Disables Confirm only; Cancel still calls `onClose`.
   */
  isBusy?: boolean;
  onClose: () => void;
  onConfirm: () => void;
}

/** Asks before something is deleted. */
export const ConfirmDialog = ({
  question,
  color,
  isBusy,
  onClose,
  onConfirm,
}: ConfirmDialogProps) => (
  <Dialog
    dialogHeading="Are you sure?"
    dialogBody={question}
    dialogControls={
      <Cluster end>
        <Button color="primary" link onClick={onClose}>
          Cancel
        </Button>
        <Button color={color} disabled={isBusy} onClick={onConfirm}>
          Confirm
        </Button>
      </Cluster>
    }
    onClose={onClose}
  />
);
