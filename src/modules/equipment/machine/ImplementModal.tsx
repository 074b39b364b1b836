import { useQuery } from "@apollo/client/react";
import { omit } from "lodash-es";
import { useState } from "react";
import { marketingClient } from "@/collection/graphql/clients";
import { getImplementTypes, useImplementMutations } from "@/collection/graphql/equipment";
import type { ImplementDetailFragment } from "@/collection/graphql/generated";
import { sortByName } from "@/components/equipment";
import { useAsyncFn } from "@/hooks";
import { validateSchema } from "@/lib/validation";
import { FERTILIZER } from "../pictures/constants";
import { deleteMachine } from "./deleteMachine";
import { type ImplementFields, ImplementForm } from "./ImplementForm";
import { MachineModal } from "./MachineModal";
import { implementFormSchema } from "./machineSchemas";

interface ImplementModalProps {
  /** Without one the modal adds an implement. */
  implement?: ImplementDetailFragment;
  onClose: () => void;
  onSaveSuccess: () => void;
  onDelete?: (id: number) => void;
}

const getFields = (implement?: ImplementDetailFragment): ImplementFields => ({
  id: implement?.id,
  name: implement?.name ?? "",
  implementTypeId: implement ? implement.implementType.id : FERTILIZER,
  manufactureYear: implement?.manufactureYear ?? "",
  isRented: implement?.isRented ?? null,
  icon: implement?.icon ?? "",
  notes: implement?.notes ?? "",
});

const formId = "implementForm";

/** Adds an implement, or changes or deletes the given one. */
export const ImplementModal = ({
  implement,
  onClose,
  onDelete = () => {},
  onSaveSuccess,
}: ImplementModalProps) => {
  const [fields, setFields] = useState(() => getFields(implement));
  const { data } = useQuery(getImplementTypes, { client: marketingClient });
  const { deleteImplement, saveImplement } = useImplementMutations();
  const { form, isValid } = validateSchema(implementFormSchema, fields);
  const [{ loading }, save] = useAsyncFn(async () => {
    if (!isValid || loading) return;
    const { manufactureYear } = form;
    // The server takes no empty year, and keeps the stored one without any.
    const values = manufactureYear ? form : omit(form, "manufactureYear");
    await saveImplement({ ...values, id: implement?.id });
    onSaveSuccess();
  }, [form]);

  if (!data) return null;
  return (
    <MachineModal
      id="implementFormModal"
      title={implement ? `Edit ${implement.name}` : "Add a new implement"}
      formId={formId}
      submitText={implement ? "Update implement" : "Add implement"}
      isSaving={loading}
      isValid={isValid}
      onClose={onClose}
      onDelete={implement && (() => deleteMachine(implement, deleteImplement, onDelete))}
    >
      <ImplementForm
        formFields={fields}
        formId={formId}
        implementTypes={sortByName(data.types)}
        onChange={(changes) => setFields((current) => ({ ...current, ...changes }))}
        onSubmit={save}
      />
    </MachineModal>
  );
};
