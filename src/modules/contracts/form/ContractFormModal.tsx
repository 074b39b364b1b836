import { FormModal } from "@/components/ro-ru/record-form";
import { useContractsIndexPage } from "../list-state/ContractsIndexContext";
import { useContractPermissions } from "../list-state/useContractPermissions";
import type { ListedContract } from "./cashContractValues";
import { useCashContractForm } from "./useCashContractForm";

interface ContractFormModalProps {
  /** Without one the modal adds a contract. */
  contract?: ListedContract;
  onClose: () => void;
  onSave: (contract: ListedContract) => void;
}

/** Adds a cash contract, or changes or deletes the given one. */
export const ContractFormModal = ({ contract, onClose, onSave }: ContractFormModalProps) => {
  const { deleteContract, reloadAll } = useContractsIndexPage();
  const { canDelete } = useContractPermissions();
  const { form, rows } = useCashContractForm({
    contract,
    onSave: (saved) => {
      onSave(saved);
      // The list with a new contract is read when its first prices are told.
      if (contract) reloadAll();
    },
    source: "kebab_menu",
  });
  const askToDelete =
    contract && canDelete(contract)
      ? async () => {
          if (await deleteContract(contract.id)) onClose();
        }
      : undefined;
  return (
    <FormModal
      deleteText="Delete contract"
      disabledUntilValid
      form={form}
      layout="columnar"
      onClose={onClose}
      onDelete={askToDelete}
      submitText={contract ? "Save" : "Save & Add Pricing"}
      title={contract ? "Edit cash contract" : "Add cash contract"}
    >
      {rows}
    </FormModal>
  );
};
