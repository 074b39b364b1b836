import { useQuery } from "@apollo/client/react";
import { marketingClient } from "@/collection/graphql/clients";
import {
  getImplementTypes,
  implementRequests,
  useImplementMutations,
} from "@/collection/graphql/equipment";
import type { ImplementDetailFragment } from "@/collection/graphql/generated";
import { sortByName } from "@/components/equipment";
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
  onDelete?: (id: number) => void;
}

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
  const { data } = useQuery(getImplementTypes, { client: marketingClient });
  const { deleteImplement } = useImplementMutations();
  const { canDelete } = usePermissions();
  const form = useRecordForm({
    onSaved: onSaveSuccess,
    record: implement,
    requests: implementRequests,
    schema: implementFormSchema,
    toValues,
  });
  const askToDelete =
    implement && canDelete("equipment")
      ? () => deleteMachine(implement, deleteImplement, onDelete)
      : undefined;

  if (!data) return null;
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
