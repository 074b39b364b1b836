import { CloseX } from "@/components/ro-ru/icon";
import {
  Modal,
  ModalActionButtonGroup,
  ModalBody,
  ModalFooter,
  ModalHeader,
  ModalTitle,
} from "@/components/ro-ru/modal";
import { WarningBanner } from "@/components/warning-banner";
import { hasAmount } from "./LoadDraft";
import { LoadForm, type LoadFormProps } from "./LoadForm";

interface InventoryTransactionModalProps extends LoadFormProps {
  /** What stands in the way of saving. */
  error: string;
  /** While another window stands in front of it. */
  hideModal: boolean;
  isSaving: boolean;
  onClose: () => void;
  /** Is given for a stored load that the user may delete. */
  onDelete?: () => void;
  /** Without it the load can only be read. */
  onSave?: () => void;
}

const bringIntoView = (element: HTMLElement | null) =>
  element?.scrollIntoView?.({ block: "center" });

/** The window in which a load is logged or changed. */
export const InventoryTransactionModal = ({
  error,
  hideModal,
  isSaving,
  onClose,
  onDelete,
  onSave,
  ...form
}: InventoryTransactionModalProps) => {
  const { amount_unit, commodity_id, date, id } = form.data;
  const isComplete = Boolean(commodity_id && hasAmount(form.data) && amount_unit && date);
  const title = id ? "Edit Load" : "Log Load";
  return (
    <Modal hideModal={hideModal} width={600}>
      <ModalHeader>
        <ModalTitle>{onSave ? title : "Load"}</ModalTitle>
        <CloseX onClick={onClose} />
      </ModalHeader>
      <ModalBody isSaving={isSaving}>
        {error && (
          <div ref={bringIntoView} role="alert" style={{ marginBottom: "1rem" }}>
            <WarningBanner message={error} />
          </div>
        )}
        <div inert={!onSave}>
          <LoadForm {...form} />
        </div>
      </ModalBody>
      <ModalFooter>
        <ModalActionButtonGroup
          apply={
            onSave && {
              action: onSave,
              buttonText: "Save",
              disabled: isSaving,
              isIncomplete: !isComplete,
              loading: isSaving,
            }
          }
          cancel={{ action: onClose, buttonText: onSave ? "Cancel" : "Close" }}
          danger={onDelete && { action: onDelete, buttonText: "Delete", disabled: isSaving }}
        />
      </ModalFooter>
    </Modal>
  );
};
