import { marketingClient } from "@/collection/graphql/clients";
import { EDIT_FIELD_CROP } from "@/collection/graphql/fieldCrops";
import type { FieldCropFragment, UpdateFieldCropInput } from "@/collection/graphql/generated";
import { forgetCropLists } from "./forgetCropLists";

/** The answer shows everywhere. Only a crop that moves to another year leaves one list for another. */
export const updateCrop = async (
  crop: UpdateFieldCropInput,
  formerYear?: number,
): Promise<FieldCropFragment | undefined> => {
  const { data } = await marketingClient.mutate({
    mutation: EDIT_FIELD_CROP,
    variables: { crop },
    update: (cache, { data }) => {
      const field = data?.updateFieldCrop?.crop?.field;
      if (field && crop.cropYear !== formerYear) forgetCropLists(cache, [field.id]);
    },
  });
  return data?.updateFieldCrop?.crop ?? undefined;
};
