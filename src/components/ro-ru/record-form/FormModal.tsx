/*
 * Puts one form object to use in two places: RecordForm draws the form element in the body, and
 * FormButtons submits it from the footer through the shared `form.id`.
 */
import type { ReactNode } from "react";
import type { FieldValues } from "react-hook-form";
import type { FormProps } from "@/components/ro-ru/form";
import { CloseX } from "@/components/ro-ru/icon";
import { Modal, ModalBody, ModalFooter, ModalHeader, ModalTitle } from "@/components/ro-ru/modal";
import { FormButtons, type FormButtonsProps } from "./FormButtons";
import { RecordForm } from "./RecordForm";

interface FormModalProps<Values extends FieldValues>
  extends Omit<FormButtonsProps<Values>, "variant">,
    Pick<FormProps, "layout"> {
  title: string;
  /** The rows. */
  children: ReactNode;
  id?: string;
  /** Counts pixels. */
  width?: number;
}

/** The window around a form: its title, its rows and its buttons. */
export const FormModal = <Values extends FieldValues>({
  children,
  id,
  layout,
  title,
  width,
  ...buttons
}: FormModalProps<Values>) => {
  // Read from `buttons` instead of being taken out above, so that the spread below still hands
  // both to FormButtons.
  const { form, onClose } = buttons;
  // Does what the cancel button does, in the same order: a save under way is given up before the
  // owner closes the window.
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
      <ModalFooter>
        <FormButtons {...buttons} />
      </ModalFooter>
    </Modal>
  );
};
