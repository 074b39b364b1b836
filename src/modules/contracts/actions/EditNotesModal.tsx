/*
 * Edits a single field of a contract, its notes, in a small form window. Saving closes it through
 * the same `onClose` as giving up does.
 */
import { type CashContractRecord, cashContractRequests } from "@/collection/graphql/contracts";
import type { MinimalCashContractFragment } from "@/collection/graphql/generated";
import { FormModal, NotesRow, useRecordForm } from "@/components/ro-ru/record-form";
import type { RecordRequests } from "@/lib/saving";
import { EditNotesSchema } from "../form/cashContractSchemas";

interface EditNotesModalProps {
  contract: MinimalCashContractFragment;
  onClose: () => void;
}

/**
 * The annotation lets the form take the fragment as its stored record; the requests stay those of
 * `cashContractRequests`.
 */
const requests: RecordRequests<CashContractRecord, MinimalCashContractFragment> =
  cashContractRequests;

/** Changes the comments of a contract, also of one that came from its buyer. */
export const EditNotesModal = ({ contract, onClose }: EditNotesModalProps) => {
  const form = useRecordForm({
    onSaved: onClose,
    record: contract,
    requests,
    schema: EditNotesSchema,
    // Null or missing notes become an empty string, so that the text field has a value to start
    // from.
    toValues: (stored?: MinimalCashContractFragment) => ({ notes: stored?.notes ?? "" }),
  });
  return (
    <FormModal disabledUntilValid form={form} onClose={onClose} title="Edit comments" width={600}>
      <NotesRow name="notes" placeholder="Add your contract comments here" />
    </FormModal>
  );
};
