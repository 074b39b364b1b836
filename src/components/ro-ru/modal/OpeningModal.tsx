import { useEffect, useState } from "react";
import { CloseX } from "@/components/ro-ru/icon";
import { Modal } from "./Modal";
import { ModalHeader } from "./ModalHeader";
import { ModalTitle } from "./ModalTitle";

/** Within it, a window seems to open at once. */
const UNNOTICED = 400;

/** Stands in place of a window that takes long to open. It can be given up. */
export const OpeningModal = ({ onClose }: { onClose: () => void }) => {
  const [isNoticed, setNoticed] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setNoticed(true), UNNOTICED);
    return () => clearTimeout(timer);
  }, []);

  if (!isNoticed) return null;
  return (
    <Modal>
      <ModalHeader>
        <ModalTitle>Loading...</ModalTitle>
        <CloseX onClick={onClose} />
      </ModalHeader>
    </Modal>
  );
};
