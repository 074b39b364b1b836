/*
 * Frames a form that its caller passes in as children, with a title, a close button and a footer
 * of actions. It holds no form state: validity, saving and the handlers all come from the caller.
 */
import type { ReactNode } from "react";
import { Button } from "@/components/ro-ru/button";
import { CloseX } from "@/components/ro-ru/icon";
import {
  Modal,
  ModalActionButtonGroup,
  ModalBody,
  ModalFooter,
  ModalHeader,
  ModalTitle,
} from "@/components/ro-ru/modal";
import { usePermissions } from "@/hooks";

interface MachineModalProps {
  id: string;
  title: string;
  /**
   * Must equal the id of the form element among the children. The submit button lies in the
   * footer, and the HTML form attribute is what ties it to that form.
   */
  formId: string;
  submitText: string;
  isValid: boolean;
  /**
   * Disables the submit button while a save is under way, so a second click doesn't send the form
   * again.
   */
  isSaving?: boolean;
  onClose: () => void;
  /** Without it the record is new, and can't be deleted. */
  onDelete?: () => void;
  children: ReactNode;
}

/** The frame of the forms that add, change and delete machines and their maintenance. */
export const MachineModal = ({
  id,
  title,
  formId,
  submitText,
  isValid,
  isSaving = false,
  onClose,
  onDelete,
  children,
}: MachineModalProps) => {
  // Delete is shown only when a handler is given and the user has the right; either one alone
  // isn't enough.
  const { canDelete } = usePermissions();
  return (
    <Modal id={id} width={500}>
      <ModalHeader>
        <ModalTitle>{title}</ModalTitle>
        <CloseX onClick={onClose} />
      </ModalHeader>
      <ModalBody>{children}</ModalBody>
      <ModalFooter>
        <ModalActionButtonGroup>
          <Button color="primary" disabled={!isValid || isSaving} form={formId} type="submit">
            {submitText}
          </Button>
          <Button onClick={onClose}>Cancel</Button>
          {onDelete && canDelete("equipment") && (
            <Button color="danger" link onClick={onDelete}>
              Delete
            </Button>
          )}
        </ModalActionButtonGroup>
      </ModalFooter>
    </Modal>
  );
};
