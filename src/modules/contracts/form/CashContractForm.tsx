/*
 * Wires the shared cash contract form to a place inside a page, with its rows stacked and its
 * buttons below. The fields, rules and saving come from useCashContractForm; this component adds
 * closing and deleting.
 */
import { Spacing } from "@/components/ro-ru/constants";
import { FormButtons, RecordForm } from "@/components/ro-ru/record-form";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useContractsIndexPage } from "../list-state/ContractsIndexContext";
import { useContractPermissions } from "../list-state/useContractPermissions";
import type { ListedContract } from "./cashContractValues";
import { useCashContractForm } from "./useCashContractForm";

interface CashContractFormProps {
  /**
   * Required here, so this form never adds a contract.
   */
  contract: ListedContract;
  onClose: () => void;
}

const { block } = kitStyleSheet.create({
  block: { display: "flex", flexDirection: "column", gap: Spacing.large },
});

/** Changes or deletes a contract in the middle of a page. */
export const CashContractForm = ({ contract, onClose }: CashContractFormProps) => {
  const { deleteContract, reloadAll } = useContractsIndexPage();
  const { canDelete } = useContractPermissions();
  // A save only closes the form; the list isn't reloaded from here.
  const { form, rows } = useCashContractForm({
    contract,
    onSave: onClose,
    source: "edit_contract",
  });

  // The list is read again only if deleteContract reports success; otherwise the form stays as it
  // is.
  const askToDelete = async () => {
    if (await deleteContract(contract.id)) reloadAll();
  };
  return (
    <div className={kitStyleSheet.css(block)}>
      <RecordForm form={form} layout="flow-vertical">
        {rows}
      </RecordForm>
      <FormButtons
        deleteText="Delete contract"
        disabledUntilValid
        form={form}
        onClose={onClose}
        onDelete={canDelete(contract) ? askToDelete : undefined}
        variant="clustered"
      />
    </div>
  );
};
