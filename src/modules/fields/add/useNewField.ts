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

const holds = (field: BasicFieldFragment, values: CreateFieldInput) =>
  isEqual(pick(field, Object.keys(values)), values);

const findField = async (values: CreateFieldInput) => {
  const options = { query: getBasicFieldsData, fetchPolicy: "network-only" } as const;
  const { data } = await marketingClient.query(options);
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
  const [stored, setStored] = useState<BasicFieldFragment>();
  const unanswered = useRef<{ field?: CreateFieldInput; crop?: CreateFieldCropInput }>({});

  const storeField = async (values: CreateFieldInput): Promise<BasicFieldFragment> => {
    const { field: sent } = unanswered.current;
    const known = stored ?? (sent && (await findField(sent)));
    if (known) {
      setStored(known);
      return holds(known, values) ? known : updateField({ ...values, id: known.id });
    }
    unanswered.current.field = values;
    const created = await createField(values);
    setStored(created);
    return created;
  };

  const storeCrop = async (crop: CreateFieldCropInput) => {
    const { crop: sent } = unanswered.current;
    if (isEqual(sent, crop) && (await hasCrop(crop))) return;
    unanswered.current.crop = crop;
    await createFieldCrop(crop);
  };

  const store = async (values: CreateFieldInput, crop?: FirstCrop) => {
    const field = await storeField(values);
    if (crop) await storeCrop({ ...crop, fieldId: field.id });
    return field;
  };

  /** The next call stores another field. */
  const forget = () => {
    setStored(undefined);
    unanswered.current = {};
  };

  return { store, forget, storedId: stored?.id };
};
