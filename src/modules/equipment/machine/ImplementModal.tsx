/*
 * Opens the form for one implement, stored or new. The implement types are read first, and until
 * they arrive a substitute modal stands in for the form. The record form then takes its starting
 * values from toValues, checks them against the schema and reports a save through onSaveSuccess.
 */
import {
  deleteImplement,
  getImplementTypes,
  implementRequests,
} from "@/collection/graphql/equipment";
import type { ImplementDetailFragment } from "@/collection/graphql/generated";
import { useReading } from "@/collection/graphql/useReading";
import { sortByName } from "@/components/equipment";
import { OpeningModal, UnreadModal } from "@/components/ro-ru/modal";
import { FormModal, useRecordForm } from "@/components/ro-ru/record-form";
import { usePermissions } from "@/hooks";
import { FERTILIZER } from "../pictures/constants";
import { deleteMachine } from "./deleteMachine";
import { ImplementForm } from "./ImplementForm";
import { implementFormSchema } from "./machineSchemas";

interface ImplementModalProps {
  /** Without one the modal adds an implement. */
  implement?: ImplementDetailFragment;
  onClose: () => void;
  onSaveSuccess: () => void;
  /**
   * Is called with the id once the deletion has succeeded, not when it is refused or fails.
   */
  onDelete?: (id: number) => void;
}

/**
 * Null year, icon and notes become empty texts, so the fields start with a value. Ownership stays
 * null when unknown: false would show "Owned" as chosen.
 */
const toValues = (implement?: ImplementDetailFragment) => ({
  name: implement?.name ?? "",
  implementTypeId: implement ? implement.implementType.id : FERTILIZER,
  manufactureYear: implement?.manufactureYear ?? "",
  isRented: implement?.isRented ?? null,
  icon: implement?.icon ?? "",
  notes: implement?.notes ?? "",
});

/** Adds an implement, or changes or deletes the given one. */
export const ImplementModal = ({
  implement,
  onClose,
  onDelete = () => {},
  onSaveSuccess,
}: ImplementModalProps) => {
  const { data, hasFailed, readAgain } = useReading(getImplementTypes, {
    fetchPolicy: "cache-first",
  });
  const { canDelete } = usePermissions();
  // Hooks must run in the same order on each render, so this stands above the early returns, even
  // while the types are still being read.
  const form = useRecordForm({
    onSaved: onSaveSuccess,
    record: implement,
    requests: implementRequests,
    schema: implementFormSchema,
    toValues,
  });
  // Undefined for a new implement or a user who may not delete, so the frame gets no delete
  // handler.
  const askToDelete =
    implement && canDelete("equipment")
      ? () => deleteMachine(implement, deleteImplement, onDelete)
      : undefined;

  // Tested before the data: a failed reading without data would otherwise go on looking like one
  // still opening.
  if (hasFailed) return <UnreadModal onClose={onClose} onRetry={readAgain} />;
  if (!data) return <OpeningModal onClose={onClose} />;
  return (
    <FormModal
      disabledUntilValid
      form={form}
      id="implementFormModal"
      layout="flow-horizontal"
      onClose={onClose}
      onDelete={askToDelete}
      submitText={implement ? "Update implement" : "Add implement"}
      title={implement ? `Edit ${implement.name}` : "Add a new implement"}
    >
      <ImplementForm implementTypes={sortByName(data.types)} isNew={!implement} />
    </FormModal>
  );
};
