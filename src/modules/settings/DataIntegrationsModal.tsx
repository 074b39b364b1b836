/*
 * Shows a title and content in a modal whose cross and footer button call the same onClose. It has
 * no open state of its own: the caller shows it by rendering it and has to stop doing so on
 * onClose.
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

interface DataIntegrationsModalProps {
  title: string;
  children: ReactNode;
  /**
   * Labels the footer button; "Close" when left out.
   */
  closeText?: string;
  onClose: () => void;
}

/** A window that tells something, and is then closed. */
export const DataIntegrationsModal = ({
  children,
  closeText = "Close",
  onClose,
  title,
}: DataIntegrationsModalProps) => (
  <Modal>
    <ModalHeader>
      <ModalTitle>{title}</ModalTitle>
      <CloseX onClick={onClose} />
    </ModalHeader>
    <ModalBody>{children}</ModalBody>
    <ModalFooter>
      <ModalActionButtonGroup>
        <Button color="primary" hollow onClick={onClose}>
          {closeText}
        </Button>
      </ModalActionButtonGroup>
    </ModalFooter>
  </Modal>
);
