import type {
  BasicFieldFragment,
  CreateFieldInput,
  FieldDetailFragment,
  UpdateFieldInput,
} from "@/collection/graphql/generated";
import { deleteFields, sendFieldUpdate, sendNewField } from "../lib/fieldChanges";

const requireField = <Field>(answer?: { field: Field | null } | null): Field => {
  if (!answer?.field) throw new Error("The server answered without the field");
  return answer.field;
};

const createField = async (field: CreateFieldInput): Promise<BasicFieldFragment> =>
  requireField((await sendNewField(field)).data?.createField);

const updateField = async (field: UpdateFieldInput): Promise<FieldDetailFragment> =>
  requireField((await sendFieldUpdate(field)).data?.updateField);

const fieldMutations = {
  bulkDeleteFields: deleteFields,
  createField,
  deleteField: (fieldId: number) => deleteFields([fieldId]),
  /** Changes a field that has an id, and creates one that has none. */
  saveField: (field: CreateFieldInput | UpdateFieldInput) =>
    "id" in field ? updateField(field) : createField(field),
  updateField,
};

/** Changes fields and keeps every screen that shows them current. */
export const useFieldMutations = () => fieldMutations;
