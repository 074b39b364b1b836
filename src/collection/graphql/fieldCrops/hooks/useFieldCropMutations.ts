import { marketingClient } from "@/collection/graphql/clients";
import type { CreateFieldCropInput } from "@/collection/graphql/generated";
import { createFieldCrop as document } from "../mutations/createFieldCrop";

/** Every screen that watches a list of crops asks for it again. */
const createFieldCrop = async (input: CreateFieldCropInput): Promise<void> => {
  await marketingClient.mutate({
    mutation: document,
    variables: { input },
    update: (cache) => {
      cache.evict({ id: "ROOT_QUERY", fieldName: "getFieldCrops" });
    },
  });
};

const cropMutations = { createFieldCrop };

export const useFieldCropMutations = () => cropMutations;
