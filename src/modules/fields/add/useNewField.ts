import { isEqual, pick } from "lodash-es";
import { useRef, useState } from "react";
import { marketingClient } from "@/collection/graphql/clients";
import { GET_FIELD_CROPS, useFieldCropMutations } from "@/collection/graphql/fieldCrops";
import { getBasicFieldsData, useFieldMutations } from "@/collection/graphql/fields";
import type {
  BasicFieldFragment,
  CreateFieldCropInput,
  CreateFieldInput,
} from "@/collection/graphql/generated";

type FirstCrop = Omit<CreateFieldCropInput, "fieldId">;

/** How much of one new field has been stored. */
interface Progress {
  stored?: BasicFieldFragment;
  /** What was sent without an answer so far. The farm may hold it already. */
  sentField?: CreateFieldInput;
  sentCrop?: CreateFieldCropInput;
}

const holds = (field: BasicFieldFragment, values: CreateFieldInput) =>
  isEqual(pick(field, Object.keys(values)), values);

const findField = async (values: CreateFieldInput) => {
  const { data } = await marketingClient.query({
    context: { topic: "new field" },
    fetchPolicy: "network-only",
    query: getBasicFieldsData,
  });
  return data?.fields.find((field) => holds(field, values));
};

const hasCrop = async ({ commodityId, cropYear, fieldId }: CreateFieldCropInput) => {
  const { data } = await marketingClient.query({
    query: GET_FIELD_CROPS,
    variables: { commodities: [commodityId], fields: [fieldId], years: [cropYear] },
    fetchPolicy: "network-only",
  });
  return Boolean(data?.fieldCrops.length);
};

/**
 * Stores a new field and its first crop. After a failure the same call stores only what is missing:
 * what was sent without an answer may be there already, so the farm is asked for it first.
 */
export const useNewField = () => {
  const { createField, updateField } = useFieldMutations();
  const { createFieldCrop } = useFieldCropMutations();
  // Each field has its own, so that a late answer can't reach the next one.
  const progress = useRef<Progress>({});
  const [storedId, setStoredId] = useState<number>();

  const storeField = async (own: Progress, values: CreateFieldInput) => {
    if (own.sentField && !own.stored) {
      own.stored = await findField(own.sentField);
      own.sentField = undefined;
    }
    const { stored, sentField } = own;
    if (stored && !sentField && holds(stored, values)) return stored;

    own.sentField = values;
    own.stored = await (stored ? updateField({ ...values, id: stored.id }) : createField(values));
    own.sentField = undefined;
    return own.stored;
  };

  const storeCrop = async (own: Progress, crop: CreateFieldCropInput) => {
    if (isEqual(own.sentCrop, crop) && (await hasCrop(crop))) return;
    own.sentCrop = crop;
    await createFieldCrop(crop);
  };

  const store = async (values: CreateFieldInput, crop?: FirstCrop) => {
    const own = progress.current;
    const field = await storeField(own, values);
    if (own === progress.current) setStoredId(field.id);
    if (crop) await storeCrop(own, { ...crop, fieldId: field.id });
    return field;
  };

  /** The next call stores another field. */
  const forget = () => {
    progress.current = {};
    setStoredId(undefined);
  };

  return { store, forget, storedId };
};
