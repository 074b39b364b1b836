import { pick } from "lodash-es";
import { useState } from "react";
import { useTractorMutations } from "@/collection/graphql/equipment";
import type { TractorDetailFragment } from "@/collection/graphql/generated";
import { useAsyncFn } from "@/hooks";
import { validateSchema } from "@/lib/validation";
import { deleteMachine } from "./deleteMachine";
import { MachineModal } from "./MachineModal";
import { tractorFormSchema } from "./machineSchemas";
import { type TractorFields, TractorForm } from "./TractorForm";

interface TractorModalProps {
  /** Without one the modal adds a tractor. */
  tractor?: TractorDetailFragment;
  onClose: () => void;
  onSaveSuccess: () => void;
  onDelete?: (id: number) => void;
}

const getFields = (tractor?: TractorDetailFragment): TractorFields => ({
  name: "",
  make: "",
  model: "",
  horsepower: null,
  fuelCapacity: null,
  year: null,
  isRented: null,
  icon: null,
  notes: "",
  ...pick(tractor, ["id", "name", "make", "model", "horsepower", "fuelCapacity", "year"]),
  ...pick(tractor, ["isRented", "icon", "notes"]),
});

const formId = "tractorForm";

/** Adds a tractor, or changes or deletes the given one. */
export const TractorModal = ({
  tractor,
  onClose,
  onDelete = () => {},
  onSaveSuccess,
}: TractorModalProps) => {
  const [fields, setFields] = useState(() => getFields(tractor));
  const { deleteTractor, saveTractor } = useTractorMutations();
  const { form, isValid } = validateSchema(tractorFormSchema, fields);
  const [{ loading }, save] = useAsyncFn(async () => {
    if (!isValid || loading) return;
    await saveTractor({ ...form, id: tractor?.id });
    onSaveSuccess();
  }, [form]);

  return (
    <MachineModal
      id="tractorFormModal"
      title={tractor ? `Edit ${tractor.name}` : "Add a new tractor"}
      formId={formId}
      submitText={tractor ? "Update tractor" : "Add tractor"}
      isSaving={loading}
      isValid={isValid}
      onClose={onClose}
      onDelete={tractor && (() => deleteMachine(tractor, deleteTractor, onDelete))}
    >
      <TractorForm
        formFields={fields}
        formId={formId}
        onChange={(changes) => setFields((current) => ({ ...current, ...changes }))}
        onSubmit={save}
      />
    </MachineModal>
  );
};
