/*
 * Opens the form for one tractor, stored or new. Nothing has to be read beforehand, so the form is
 * drawn at once. The record form saves through the tractor requests, while deletion goes through a
 * confirmation first.
 */
import { deleteTractor, tractorRequests } from "@/collection/graphql/equipment";
import type { TractorDetailFragment } from "@/collection/graphql/generated";
import { FormModal, useRecordForm } from "@/components/ro-ru/record-form";
import { usePermissions } from "@/hooks";
import { deleteMachine } from "./deleteMachine";
import { tractorFormSchema } from "./machineSchemas";
import { TractorForm } from "./TractorForm";

interface TractorModalProps {
  /** Without one the modal adds a tractor. */
  tractor?: TractorDetailFragment;
  onClose: () => void;
  onSaveSuccess: () => void;
  /**
   * Is called with the id after a confirmed deletion has succeeded.
   */
  onDelete?: (id: number) => void;
}

/** Adds a tractor, or changes or deletes the given one. */
export const TractorModal = ({
  tractor,
  onClose,
  onDelete = () => {},
  onSaveSuccess,
}: TractorModalProps) => {
  const { canDelete } = usePermissions();
  // No toValues is passed here. The tractor schema carries defaults for its fields other than the
  // name, which the implement schema doesn't.
  const form = useRecordForm({
    onSaved: onSaveSuccess,
    record: tractor,
    requests: tractorRequests,
    schema: tractorFormSchema,
  });
  // Undefined for a new tractor or without the right to delete, so the frame gets no handler.
  const askToDelete =
    tractor && canDelete("equipment")
      ? () => deleteMachine(tractor, deleteTractor, onDelete)
      : undefined;

  return (
    <FormModal
      disabledUntilValid
      form={form}
      id="tractorFormModal"
      layout="flow-horizontal"
      onClose={onClose}
      onDelete={askToDelete}
      submitText={tractor ? "Update tractor" : "Add tractor"}
      title={tractor ? `Edit ${tractor.name}` : "Add a new tractor"}
    >
      <TractorForm isNew={!tractor} />
    </FormModal>
  );
};
