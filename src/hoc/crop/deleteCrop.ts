/*
 * Deletes a crop on the server, then drops it from the cache.
 */
import { marketingClient } from "@/collection/graphql/clients";
import { DELETE_FIELD_CROP } from "@/collection/graphql/fieldCrops";
import { forgetCropLists } from "./forgetCropLists";

export const deleteCrop = async (cropId: number): Promise<void> => {
  await marketingClient.mutate({
    mutation: DELETE_FIELD_CROP,
    variables: { cropId },
    update: (cache) => {
      cache.evict({ id: cache.identify({ __typename: "Crop", id: cropId }) });
      // The field isn't known here, so only the root list is evicted by name.
      forgetCropLists(cache, []);
      cache.gc();
    },
  });
};
