import { Button } from "@/components/ro-ru/button";
import { CloseX } from "@/components/ro-ru/icon";
import { useAsyncFn } from "@/hooks/useAsyncFn";
import { Modal } from "./Modal";
import { ModalBody } from "./ModalBody";
import { ModalHeader } from "./ModalHeader";
import { ModalTitle } from "./ModalTitle";

interface UnreadModalProps {
  onClose: () => void;
  /** Asks again for what the form needs. */
  onRetry: () => unknown;
}

/** Stands in for a form when what it needs could not be read. */
export const UnreadModal = ({ onClose, onRetry }: UnreadModalProps) => {
  const [{ loading }, retry] = useAsyncFn(async () => {
    await onRetry();
  });
  return (
    <Modal>
      <ModalHeader>
        <ModalTitle>The form could not be loaded</ModalTitle>
        <CloseX onClick={onClose} />
      </ModalHeader>
      <ModalBody>
        <p>Please check your connection.</p>
        <Button color="primary" loading={loading} onClick={retry}>
          Try again
        </Button>
      </ModalBody>
    </Modal>
  );
};
