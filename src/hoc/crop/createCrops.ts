/*
 * Stores one crop on several fields with a single mutation, and repeats that after a failure
 * without making duplicates. A repeat first asks the server which of the crops exist, then updates
 * or adds to them. Both ways evict the cached crop lists of the fields they touch.
 */
import { marketingClient } from "@/collection/graphql/clients";
import { BULK_CREATE_FIELD_CROPS, GET_FIELD_CROPS } from "@/collection/graphql/fieldCrops";
import type { FieldCropFragment } from "@/collection/graphql/generated";
import type { SavedCrop } from "@/components/crop";
import { forgetCropLists } from "./forgetCropLists";
import { updateCrop } from "./updateCrop";

/** Stores the crop on each of its fields. */
export const createCrops = async ({
  fields,
  ...crop
}: SavedCrop): Promise<readonly FieldCropFragment[]> => {
  const fieldIds = fields.map(({ id }) => id);
  const { data } = await marketingClient.mutate({
    mutation: BULK_CREATE_FIELD_CROPS,
    variables: { crops: fieldIds.map((fieldId) => ({ ...crop, fieldId })) },
    // Runs once the answer is there, so the lists are fetched again with the new crops in them.
    update: (cache) => forgetCropLists(cache, fieldIds),
  });
  return data?.bulkCreateFieldCrops?.crops ?? [];
};

const findStoredCrops = async ({ commodityId, cropYear, fields }: SavedCrop) => {
  // The cache can't know of crops whose answer was lost, so this must reach the server.
  const { data } = await marketingClient.query({
    query: GET_FIELD_CROPS,
    variables: { years: [cropYear] },
    fetchPolicy: "network-only",
  });
  return (data?.fieldCrops ?? []).filter(
    ({ commodity, field }) =>
      commodity.id === commodityId && fields.some(({ id }) => id === field.id),
  );
};

/** Tries again after a failure: the crops may be there, and only the answer was lost on its way. */
export const createMissingCrops = async (
  crop: SavedCrop,
): Promise<readonly FieldCropFragment[]> => {
  const stored = await findStoredCrops(crop);
  const { fields, ...values } = crop;
  const [first] = stored;
  if (first && crop.acreage !== undefined) {
    // The form may say something else by now.
    const updated = await updateCrop({ ...values, id: first.id });
    return [updated ?? first];
  }
  // With fields 1, 2 and 3 and a crop stored on 1, only 2 and 3 are sent.
  const missing = fields.filter(({ id }) => stored.every(({ field }) => field.id !== id));
  const created = await createCrops({ ...crop, fields: missing });
  // `createCrops` has evicted only the lists of the fields it was given.
  forgetCropLists(
    marketingClient.cache,
    stored.map(({ field }) => field.id),
  );
  return [...stored, ...created];
};
