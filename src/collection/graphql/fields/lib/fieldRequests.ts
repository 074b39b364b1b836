import type {
  BasicFieldFragment,
  CreateFieldInput,
  FieldDetailFragment,
  UpdateFieldInput,
} from "@/collection/graphql/generated";
import type { Change, ChangeRequests, RecordRequests } from "@/lib/saving";
import { readCurrent } from "../../readCurrent";
import { GET_FIELD } from "../queries/getField";
import { deleteFields, sendFieldUpdate, sendNewField } from "./fieldChanges";

const requireField = <Field>(answer?: { field: Field | null } | null): Field => {
  if (!answer?.field) throw new Error("The server answered without the field");
  return answer.field;
};

const createField = async (field: CreateFieldInput, change?: Change): Promise<BasicFieldFragment> =>
  requireField((await sendNewField(field, change)).data?.createField);

const updateField = async (
  field: UpdateFieldInput,
  change?: Change,
): Promise<FieldDetailFragment> =>
  requireField((await sendFieldUpdate(field, change)).data?.updateField);

const readField = async (id: number) => (await readCurrent(GET_FIELD, { fieldId: id })).field;

/** Serves the page on which a field is drawn. */
export const fieldRequests: RecordRequests<CreateFieldInput, BasicFieldFragment> = {
  type: "Field",
  create: createField,
  read: readField,
  update: (id, field, change) => updateField({ ...field, id }, change),
};

/** Serves the form of a field's details. */
export const fieldDetailRequests: ChangeRequests<
  Omit<UpdateFieldInput, "id">,
  FieldDetailFragment
> = {
  type: "Field",
  read: readField,
  update: (id, field, change) => updateField({ ...field, id }, change),
};

export const deleteField = (fieldId: number) => deleteFields([fieldId]);

const fieldMutations = {
  bulkDeleteFields: deleteFields,
  createField,
  deleteField,
  /** Changes a field that has an id, and creates one that has none. */
  saveField: (field: CreateFieldInput | UpdateFieldInput) =>
    "id" in field ? updateField(field) : createField(field),
  updateField,
};

/** The same functions by a hook. New code imports them. */
export const useFieldMutations = () => fieldMutations;
