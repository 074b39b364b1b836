import type { MouseEvent, ReactNode } from "react";
import type { FieldValues } from "react-hook-form";
import { Button, CancelButton } from "@/components/ro-ru/button";
import type { FormProps } from "@/components/ro-ru/form";
import { CloseX } from "@/components/ro-ru/icon";
import {
  Modal,
  ModalActionButtonGroup,
  ModalBody,
  ModalFooter,
  ModalHeader,
  ModalTitle,
} from "@/components/ro-ru/modal";
import { useLeaveGuard } from "@/hooks/useLeaveGuard";
import { askToDiscard } from "./askToDiscard";
import { RecordForm } from "./RecordForm";
import type { SchemaForm } from "./useSchemaForm";

interface FormModalProps<Values extends FieldValues> extends Pick<FormProps, "layout"> {
  form: SchemaForm<Values>;
  title: string;
  /** The rows. */
  children: ReactNode;
  submitText?: string;
  /** Keeps the form from being sent until all is right; else a press marks what is wrong. */
  disabledUntilValid?: boolean;
  onClose: () => void;
  cancelText?: string;
  /** Asks, and deletes the record. Only for a stored one, and for who may delete it. */
  onDelete?: () => void;
  deleteText?: string;
  id?: string;
  /** Counts pixels. */
  width?: number;
}

/** A field that is left may get a message, which would move the pressed button away. */
const keepFocus = (event: MouseEvent) => event.preventDefault();

/** The window around a form: its title, its rows and its buttons. */
export const FormModal = <Values extends FieldValues>({
  cancelText = "Cancel",
  children,
  deleteText = "Delete",
  disabledUntilValid = false,
  form,
  id,
  layout,
  onClose,
  onDelete,
  submitText = "Save",
  title,
  width,
}: FormModalProps<Values>) => {
  const { isDirty, isValid } = form.formState;
  // On a phone the window fills the screen, and "Back" is how people leave it.
  useLeaveGuard(isDirty, askToDiscard);

  const close = () => {
    form.giveUp();
    onClose();
  };
  return (
    <Modal id={id} width={width}>
      <ModalHeader>
        <ModalTitle>{title}</ModalTitle>
        <CloseX onClick={close} />
      </ModalHeader>
      <ModalBody>
        <RecordForm form={form} layout={layout}>
          {children}
        </RecordForm>
      </ModalBody>
      <ModalFooter onMouseDown={keepFocus}>
        <ModalActionButtonGroup>
          <Button
            color="primary"
            disabled={disabledUntilValid && !isValid}
            form={form.id}
            loading={form.isSaving}
            type="submit"
          >
            {submitText}
          </Button>
          <CancelButton onClick={close}>{cancelText}</CancelButton>
          {onDelete && (
            <Button color="danger" disabled={form.isSaving} link onClick={onDelete}>
              {deleteText}
            </Button>
          )}
        </ModalActionButtonGroup>
      </ModalFooter>
    </Modal>
  );
};
