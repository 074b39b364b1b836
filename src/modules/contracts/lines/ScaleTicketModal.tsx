/*
 * Wraps the shared scale ticket form in a modal for one contract. The given ticket decides between
 * editing and logging: it fills the form, changes the title and makes deleting possible. Saving
 * and deleting both end in onClose.
 */
import type {
  MinimalCashContractFragment,
  ScaleTicketFragment,
} from "@/collection/graphql/generated";
import { askToDeleteTicket, ScaleTicketRows, useScaleTicketForm } from "@/components/contract";
import { FormModal } from "@/components/ro-ru/record-form";
import { ContractUnit } from "@/components/units";
import { usePermissions } from "@/hooks";

interface ScaleTicketModalProps {
  contract: MinimalCashContractFragment;
  onClose: () => void;
  /** Without one the modal logs a new ticket. */
  scaleTicket?: ScaleTicketFragment;
}

/** Logs what was weighed of a contract's grain, or changes or deletes the given ticket. */
export const ScaleTicketModal = ({ contract, onClose, scaleTicket }: ScaleTicketModalProps) => {
  const { canDelete } = usePermissions();
  // Either permission is enough. The delete handler also needs a ticket, so a new one is never
  // offered for deletion.
  const mayDelete = canDelete("contracts") || canDelete("scale_tickets");
  const { id: contractId, quantityUnit } = contract;
  const form = useScaleTicketForm({ contractId, onSaved: onClose, scaleTicket });
  // The modal closes only when the promise is fulfilled. A rejection is swallowed here and leaves
  // the form open.
  const askToDelete = ({ id }: ScaleTicketFragment) =>
    askToDeleteTicket(id).then(onClose, () => {});
  return (
    <FormModal
      deleteText="Delete ticket"
      disabledUntilValid
      form={form}
      layout="columnar"
      onClose={onClose}
      onDelete={scaleTicket && mayDelete ? () => askToDelete(scaleTicket) : undefined}
      title={scaleTicket ? "Edit scale ticket" : "Log scale ticket"}
    >
      <ScaleTicketRows unit={<ContractUnit contract={{ quantityUnit }} />} />
    </FormModal>
  );
};
