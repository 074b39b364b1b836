/*
 * Stores, changes and deletes field crops and decides which cached lists go stale. Creations and
 * deletions evict the lists through forgetCropLists, while an edit relies on the returned crop and
 * evicts only when the crop year changes. createFieldCrops and createMissingFieldCrops both end in
 * createCrops, the latter after reading which fields lack the crop. fieldCropRequests joins these
 * functions for the form.
 */
import type { ApolloCache, DefaultContext } from "@apollo/client";
import { marketingClient } from "@/collection/graphql/clients";
import type {
  CreateFieldCropInput,
  FieldCropFragment,
  UpdateFieldCropInput,
} from "@/collection/graphql/generated";
import { notify } from "@/lib/channel";
import type { Change, RecordRequests } from "@/lib/saving";
import { deleteRecords } from "../deleteRecords";
import { describeChange } from "../describeChange";
import { getBasicFieldsData } from "../fields/queries/getBasicFieldsData";
import { prepareMutation } from "../prepareMutation";
import { readCurrent } from "../readCurrent";
import { BULK_CREATE_FIELD_CROPS } from "./mutations/bulkCreateFieldCrops";
import { createFieldCrop as createFieldCropDocument } from "./mutations/createFieldCrop";
import { DELETE_FIELD_CROP } from "./mutations/deleteFieldCrop";
import { EDIT_FIELD_CROP } from "./mutations/editFieldCrop";
import { getFieldCrop } from "./queries/getFieldCrop";
import { GET_FIELD_CROPS } from "./queries/getFieldCrops";

const failureMessage = "An unexpected error occurred";
/**
 * updateFieldCrop spreads this first, so what describeChange gives can replace either key.
 */
const context = { failureMessage, topic: "crop" };

/** Every screen that lists crops asks for them again: at once, or when it is next opened. */
const forgetCropLists = (cache: ApolloCache, fieldIds: readonly number[] = []): void => {
  for (const fieldName of ["getFieldCrops", "cropYears", "chooserFieldCrops", "chooserFields"]) {
    // Without `args` the eviction drops the field for all its sets of arguments, so lists filtered
    // by year or field go too.
    cache.evict({ id: "ROOT_QUERY", fieldName });
  }
  for (const id of fieldIds) {
    // Only the `crops` of the field go; the rest of the cached Field stays.
    cache.evict({ id: cache.identify({ __typename: "Field", id }), fieldName: "crops" });
  }
};

const createFieldCrop = async (input: CreateFieldCropInput): Promise<void> => {
  await marketingClient.mutate({
    mutation: createFieldCropDocument,
    variables: { input },
    update: (cache) => forgetCropLists(cache, [input.fieldId]),
  });
};

/** Stores crops on several fields at once. */
const createCrops = async (
  crops: CreateFieldCropInput[],
  own?: DefaultContext,
): Promise<readonly FieldCropFragment[]> => {
  const fieldIds = crops.map(({ fieldId }) => fieldId);
  // The caller's own context is spread last, so its failure message replaces the default one.
  const { data } = await marketingClient.mutate({
    context: { failureMessage, ...own },
    mutation: BULK_CREATE_FIELD_CROPS,
    variables: { crops },
    update: (cache) => forgetCropLists(cache, fieldIds),
  });
  // An answer without crops gives an empty list, not an error.
  return data?.bulkCreateFieldCrops?.crops ?? [];
};

/** Stores the same crop on several fields. */
export const createFieldCrops = (
  fieldIds: readonly number[],
  crop: Omit<CreateFieldCropInput, "fieldId">,
  change?: Change,
) =>
  createCrops(
    fieldIds.map((fieldId) => ({ ...crop, fieldId })),
    describeChange(change),
  );

/** Reads which of the fields don't grow the crop in that year. */
const readFieldsWithout = async (
  { commodityId, cropYear }: Pick<CreateFieldCropInput, "commodityId" | "cropYear">,
  fieldIds: readonly number[],
) => {
  const scope = { commodities: [commodityId], fields: [...fieldIds], years: [cropYear] };
  // Neither read needs the other, so they run side by side; if one fails, the whole call rejects.
  const [{ fieldCrops }, { fields }] = await Promise.all([
    readCurrent(GET_FIELD_CROPS, scope),
    readCurrent(getBasicFieldsData, {}),
  ]);
  const growing = new Set(fieldCrops.map(({ field }) => field.id));
  // If fields 1, 2 and 3 are asked for and 2 already grows the crop, 1 and 3 remain. Ids that
  // match no known field drop out.
  return fields.filter(({ id }) => fieldIds.includes(id) && !growing.has(id));
};

/** Stores a crop on each of the fields that doesn't grow it in that year, all over the field. */
export const createMissingFieldCrops = async (
  crop: Pick<CreateFieldCropInput, "commodityId" | "cropYear">,
  fieldIds: readonly number[],
): Promise<void> => {
  const notCreated = "Some field crops were not successfully created";
  // A failed read is announced here, and throwing it again keeps the creation from going ahead.
  const fields = await readFieldsWithout(crop, fieldIds).catch((error) => {
    notify(notCreated);
    throw error;
  });
  const crops = fields.map(({ acreage, id }) => ({ ...crop, acreage, fieldId: id }));
  // Nothing is sent when no field lacks the crop.
  if (crops.length) await createCrops(crops, { failureMessage: notCreated });
};

/** The answer shows everywhere. Only a crop that leaves its former year moves to another list. */
export const updateFieldCrop = async (
  crop: UpdateFieldCropInput,
  formerYear = crop.cropYear,
  change?: Change,
): Promise<FieldCropFragment | undefined> => {
  const { data } = await marketingClient.mutate({
    context: { ...context, ...describeChange(change) },
    mutation: EDIT_FIELD_CROP,
    variables: { crop },
    update: (cache, { data }) => {
      // The form's update strips fieldId, so the field is taken from the answer. A crop moved from
      // 2023 to 2024 evicts the lists; one that stays in 2024 doesn't.
      const field = data?.updateFieldCrop?.crop?.field;
      if (field && crop.cropYear !== formerYear) forgetCropLists(cache, [field.id]);
    },
  });
  return data?.updateFieldCrop?.crop ?? undefined;
};

/** Serves the form of one crop. */
export const fieldCropRequests: RecordRequests<CreateFieldCropInput, FieldCropFragment> = {
  type: "Crop",
  // The single crop goes out as a list of one; an empty answer makes the result undefined.
  create: async ({ fieldId, ...crop }, change) =>
    (await createFieldCrops([fieldId], crop, change))[0],
  read: async (id) => (await readCurrent(getFieldCrop, { cropId: id })).fieldCrop,
  update: (id, { fieldId, ...crop }, change) => {
    // This must be read before the mutation, while the cache still holds the former year. If the
    // crop isn't cached, undefined brings in the default of formerYear, so the year counts as
    // unchanged.
    const known = marketingClient.readQuery({ query: getFieldCrop, variables: { cropId: id } });
    return updateFieldCrop({ ...crop, id }, known?.fieldCrop?.cropYear, change);
  },
};

export const deleteFieldCrop = async (cropId: number): Promise<void> => {
  // If the deletion rejects, the evictions below don't run.
  await deleteRecords({
    __typename: "Crop",
    failureMessage,
    ids: [cropId],
    mutation: DELETE_FIELD_CROP,
    toVariables: ([cropId]) => ({ cropId }),
  });
  const { cache } = marketingClient;
  forgetCropLists(cache);
  // The crop's notes are the field's alone from now on.
  cache.evict({ id: "ROOT_QUERY", fieldName: "getAllNotes" });
};

type CropYield = Pick<UpdateFieldCropInput, "yield" | "yieldRate" | "yieldUnit">;

/**
 * Prepared once when the module loads; declareYield calls reuse it.
 */
const sendCropYield = prepareMutation(EDIT_FIELD_CROP, ["getFieldCropsWithYield"], {
  failureMessage: "An error occurred",
  topic: "crop",
});

/** Declares what a crop has yielded, or takes that back. */
export const declareYield = (cropId: number, cropYield: CropYield | null, change?: Change) => {
  // Taking a yield back sends explicit nulls for all three fields, because a field left out of an
  // input isn't the same as one set to null.
  const values = cropYield ?? { yield: null, yieldRate: null, yieldUnit: null };
  return sendCropYield({ crop: { id: cropId, ...values } }, change);
};

const fieldCropMutations = {
  createFieldCrop,
  createFieldCrops,
  createMissingFieldCrops,
  deleteFieldCrop,
  declareYield,
  updateFieldCrop,
};

/** The same functions by a hook. New code imports them. */
export const useFieldCropMutations = () => fieldCropMutations;
