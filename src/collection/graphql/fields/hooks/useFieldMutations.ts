import { marketingClient } from "@/collection/graphql/clients";
import { GET_FIELD_CROPS } from "@/collection/graphql/fieldCrops";
import type {
  BasicFieldFragment,
  CreateFieldInput,
  FieldDetailFragment,
  UpdateFieldInput,
} from "@/collection/graphql/generated";
import { refreshHistoricalRainfall } from "@/collection/graphql/weather";
import { showAtOnce } from "../lib/showAtOnce";
import { CREATE_FIELD } from "../mutations/createField";
import { DELETE_FIELDS } from "../mutations/deleteFields";
import { UPDATE_FIELD } from "../mutations/updateField";

const requireField = <Field>(answer?: { field: Field | null } | null): Field => {
  if (!answer?.field) throw new Error("The server answered without the field");
  return answer.field;
};

const bulkDeleteFields = async (fieldIds: number[]): Promise<void> => {
  await marketingClient.mutate({
    mutation: DELETE_FIELDS,
    variables: { fieldIds },
    update: (cache) => {
      for (const id of fieldIds) cache.evict({ id: cache.identify({ __typename: "Field", id }) });
      cache.gc();
    },
  });
};

const deleteField = (fieldId: number): Promise<void> => bulkDeleteFields([fieldId]);

/** Every screen that watches a list of fields asks for it again. */
const createField = async (field: CreateFieldInput): Promise<BasicFieldFragment> => {
  const { data } = await marketingClient.mutate({
    mutation: CREATE_FIELD,
    variables: { field },
    update: (cache) => {
      cache.evict({ id: "ROOT_QUERY", fieldName: "getFields" });
    },
  });
  const created = requireField(data?.createField);
  // The field is there, whatever becomes of its rain: that is asked for again at an interval.
  refreshHistoricalRainfall().catch(() => {});
  return created;
};

/** Crops that cover their field change their shape with it. */
const refreshCrops = async (fieldId: number): Promise<void> => {
  await marketingClient.query({
    query: GET_FIELD_CROPS,
    variables: { fields: [fieldId] },
    fetchPolicy: "network-only",
  });
};

/** Shows the sent values at once, and the old ones again if the server refuses. */
const updateField = async (field: UpdateFieldInput): Promise<FieldDetailFragment> => {
  const takeOff = showAtOnce(marketingClient.cache, field);
  try {
    const { data } = await marketingClient.mutate({ mutation: UPDATE_FIELD, variables: { field } });
    const updated = requireField(data?.updateField);
    // The field is stored, whatever becomes of this.
    if (field.geometry !== undefined) refreshCrops(field.id).catch(() => {});
    return updated;
  } finally {
    takeOff();
  }
};

const saveField = (
  field: CreateFieldInput | UpdateFieldInput,
): Promise<BasicFieldFragment | FieldDetailFragment> =>
  "id" in field ? updateField(field) : createField(field);

const fieldMutations = { bulkDeleteFields, createField, deleteField, saveField, updateField };

/** Changes fields and keeps every screen that shows them current. */
export const useFieldMutations = () => fieldMutations;
