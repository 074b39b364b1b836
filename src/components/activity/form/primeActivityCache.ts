import { marketingClient } from "@/collection/graphql/clients";
import { getFieldCropChooserData } from "@/collection/graphql/fields";

/** Reads ahead what the form's chooser of field crops shows. */
export const primeActivityCache = async ({ cropYear }: { cropYear: number }): Promise<void> => {
  await marketingClient.query({ query: getFieldCropChooserData, variables: { cropYear } });
};
