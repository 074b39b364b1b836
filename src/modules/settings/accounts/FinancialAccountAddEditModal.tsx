import { capitalize } from "lodash-es";
import { boolean, object, string } from "yup";
import type { AccountFragment, FinancialAccountType } from "@/collection/graphql/generated";
import { accountRequests } from "@/collection/graphql/profit_and_loss";
import { FormModal, TextRow, useRecordForm } from "@/components/ro-ru/record-form";

interface FinancialAccountAddEditModalProps {
  /** Without one the modal creates an account. */
  account?: AccountFragment;
  accountType: FinancialAccountType;
  onClose: () => void;
}

const schema = object({
  accountType: string<FinancialAccountType>().required(),
  isArchived: boolean(),
  name: string().label("Name").trim().required(),
});

/** Names an account. One that is no longer wanted is archived: its entries stay. */
export const FinancialAccountAddEditModal = ({
  account,
  accountType,
  onClose,
}: FinancialAccountAddEditModalProps) => {
  const isArchived = account?.isArchived;
  const form = useRecordForm({
    onSaved: onClose,
    record: account,
    requests: accountRequests,
    schema,
    toValues: (stored?: AccountFragment) => ({
      accountType,
      isArchived: stored?.isArchived,
      name: stored?.name ?? "",
    }),
  });

  const toggleArchived = async () => {
    form.setValue("isArchived", !isArchived);
    await form.submit();
    // Where that has failed, saving the name must not do it after all.
    form.setValue("isArchived", isArchived);
  };

  return (
    <FormModal
      deleteText={isArchived ? "Unarchive account" : "Archive account"}
      disabledUntilValid
      form={form}
      onClose={onClose}
      onDelete={account && toggleArchived}
      title={`${account ? "Edit" : "Create"} ${capitalize(accountType)} account`}
    >
      <TextRow name="name" />
    </FormModal>
  );
};
