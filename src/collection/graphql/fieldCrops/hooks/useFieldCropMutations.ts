/*
 * Creates, edits and deletes crops, and evicts from the Apollo cache whatever the answer cannot
 * correct by itself. An edited crop comes back with its id and is merged into its cached record,
 * but a list does not learn that it gained or lost a member, so the list fields are evicted. The
 * functions live outside React and share marketingClient; the hook and the form requests merely
 * hand them out.
 */
import type { ApolloCache } from "@apollo/client";
import { marketingClient } from "@/collection/graphql/clients";
import type {
  CreateFieldCropInput,
  FieldCropFragment,
  UpdateFieldCropInput,
} from "@/collection/graphql/generated";
import type { Change, RecordRequests } from "@/lib/saving";
import { deleteRecords } from "../../deleteRecords";
import { describeChange } from "../../describeChange";
import { prepareMutation } from "../../prepareMutation";
import { readCurrent } from "../../readCurrent";
import { BULK_CREATE_FIELD_CROPS } from "../mutations/bulkCreateFieldCrops";
import { createFieldCrop as createFieldCropDocument } from "../mutations/createFieldCrop";
import { DELETE_FIELD_CROP } from "../mutations/deleteFieldCrop";
import { EDIT_FIELD_CROP } from "../mutations/editFieldCrop";
import { getFieldCrop } from "../queries/getFieldCrop";

const failureMessage = "An unexpected error occurred";
const context = { failureMessage, topic: "crop" };

/** Every screen that lists crops asks for them again: at once, or when it is next opened. */
const forgetCropLists = (cache: ApolloCache, fieldIds: readonly number[] = []): void => {
  // Without arguments, evict drops the field for all stored combinations of years and fields,
  // including the list under the cropYears connection key. These are schema names, not the
  // fieldCrops alias of the queries.
  for (const fieldName of ["getFieldCrops", "chooserFieldCrops", "chooserFields"]) {
    cache.evict({ id: "ROOT_QUERY", fieldName });
  }
  for (const id of fieldIds) {
    cache.evict({ id: cache.identify({ __typename: "Field", id }), fieldName: "crops" });
  }
};

const createFieldCrop = async (input: CreateFieldCropInput): Promise<void> => {
  await marketingClient.mutate({
    mutation: createFieldCropDocument,
    variables: { input },
    // Runs only once the server has accepted the crop, so a declined one leaves the lists alone.
    update: (cache) => forgetCropLists(cache, [input.fieldId]),
  });
};

/** Stores the same crop on several fields. */
const createFieldCrops = async (
  fieldIds: readonly number[],
  crop: Omit<CreateFieldCropInput, "fieldId">,
  change?: Change,
): Promise<readonly FieldCropFragment[]> => {
  const { data } = await marketingClient.mutate({
    context: { failureMessage, ...describeChange(change) },
    mutation: BULK_CREATE_FIELD_CROPS,
    variables: { crops: fieldIds.map((fieldId) => ({ ...crop, fieldId })) },
    update: (cache) => forgetCropLists(cache, fieldIds),
  });
  // An empty list stands for a missing answer, so callers can take the first entry without a
  // check.
  return data?.bulkCreateFieldCrops?.crops ?? [];
};

/** The answer shows everywhere. Only a crop that leaves its former year moves to another list. */
const updateFieldCrop = async (
  crop: UpdateFieldCropInput,
  formerYear = crop.cropYear,
  change?: Change,
): Promise<FieldCropFragment | undefined> => {
  const { data } = await marketingClient.mutate({
    context: { ...context, ...describeChange(change) },
    mutation: EDIT_FIELD_CROP,
    variables: { crop },
    // An omitted or undefined formerYear equals crop.cropYear, and nothing is evicted. From 2015
    // to 2016 the lists are dropped, with the field's id taken from the answer.
    update: (cache, { data }) => {
      const field = data?.updateFieldCrop?.crop?.field;
      if (field && crop.cropYear !== formerYear) forgetCropLists(cache, [field.id]);
    },
  });
  return data?.updateFieldCrop?.crop ?? undefined;
};

/** For the form of one crop. */
export const fieldCropRequests: RecordRequests<CreateFieldCropInput, FieldCropFragment> = {
  type: "Crop",
  // The field is split off because createFieldCrops adds one to each copy; here the list has a
  // single entry.
  create: async ({ fieldId, ...crop }, change) =>
    (await createFieldCrops([fieldId], crop, change))[0],
  read: async (id) => (await readCurrent(getFieldCrop, { cropId: id })).fieldCrop,
  update: (id, { fieldId, ...crop }, change) => {
    // The former year must be read before the mutation, whose answer overwrites it in the cache.
    // The field is left out of the update, so an edit does not move a crop to another field.
    const known = marketingClient.readQuery({ query: getFieldCrop, variables: { cropId: id } });
    return updateFieldCrop({ ...crop, id }, known?.fieldCrop?.cropYear, change);
  },
};

const deleteFieldCrop = async (cropId: number): Promise<void> => {
  await deleteRecords({
    __typename: "Crop",
    failureMessage,
    ids: [cropId],
    mutation: DELETE_FIELD_CROP,
    // The mutation takes a single id, so the list of ids is unpacked.
    toVariables: ([cropId]) => ({ cropId }),
  });
  // Reached only if the deletion did not throw.
  const { cache } = marketingClient;
  forgetCropLists(cache);
  // The crop's notes are the field's alone from now on.
  cache.evict({ id: "ROOT_QUERY", fieldName: "getAllNotes" });
};

/**
 * The three belong together: declareYield(7, null) sends id 7 with all three set to null.
 */
type CropYield = Pick<UpdateFieldCropInput, "yield" | "yieldRate" | "yieldUnit">;

const sendCropYield = prepareMutation(EDIT_FIELD_CROP, ["getFieldCropsWithYield"], {
  failureMessage: "An error occurred",
  topic: "crop",
});

/**
 * Built once, so the hook returns the same object on every render and it can stand in dependency
 * lists.
 */
const fieldCropMutations = {
  createFieldCrop,
  createFieldCrops,
  deleteFieldCrop,
  /** Declares what a crop has yielded, or takes that back. */
  declareYield: (cropId: number, cropYield: CropYield | null) =>
    sendCropYield({
      crop: { id: cropId, ...(cropYield ?? { yield: null, yieldRate: null, yieldUnit: null }) },
    }),
  updateFieldCrop,
};

/** Changes the crops of fields, and keeps every screen that shows them current. */
export const useFieldCropMutations = () => fieldCropMutations;
