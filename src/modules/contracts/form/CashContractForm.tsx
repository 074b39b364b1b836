import type { MouseEvent } from "react";
import { Button, CancelButton } from "@/components/ro-ru/button";
import { Spacing } from "@/components/ro-ru/constants";
import { ModalActionButtonGroup } from "@/components/ro-ru/modal";
import { askToDiscard, RecordForm } from "@/components/ro-ru/record-form";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useLeaveGuard } from "@/hooks/useLeaveGuard";
import { useContractsIndexPage } from "../list-state/ContractsIndexContext";
import { useContractPermissions } from "../list-state/useContractPermissions";
import { type ListedContract, useCashContractForm } from "./useCashContractForm";

interface CashContractFormProps {
  contract: ListedContract;
  onClose: () => void;
}

const { block } = kitStyleSheet.create({
  block: { display: "flex", flexDirection: "column", gap: Spacing.large },
});

/** A field that is left may get a message, which would move the pressed button away. */
const keepFocus = (event: MouseEvent) => event.preventDefault();

/** Changes or deletes a contract in the middle of a page. */
export const CashContractForm = ({ contract, onClose }: CashContractFormProps) => {
  const { deleteContract, reloadAll } = useContractsIndexPage();
  const { canDelete } = useContractPermissions();
  const { form, rows } = useCashContractForm({
    contract,
    onSave: onClose,
    source: "edit_contract",
  });
  const { isDirty, isValid } = form.formState;
  useLeaveGuard(isDirty, askToDiscard);

  const askToDelete = async () => {
    if (await deleteContract(contract.id)) reloadAll();
  };
  const cancel = () => {
    form.giveUp();
    onClose();
  };
  return (
    <div className={kitStyleSheet.css(block)}>
      <RecordForm form={form} layout="flow-vertical">
        {rows}
      </RecordForm>
      <ModalActionButtonGroup onMouseDown={keepFocus} variant="clustered">
        <Button
          color="primary"
          disabled={!isValid}
          form={form.id}
          loading={form.isSaving}
          type="submit"
        >
          Save
        </Button>
        <CancelButton onClick={cancel} />
        {canDelete(contract) && (
          <Button color="danger" disabled={form.isSaving} link onClick={askToDelete}>
            Delete contract
          </Button>
        )}
      </ModalActionButtonGroup>
    </div>
  );
};
