import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  EditCropYieldMutation,
  EditCropYieldMutationVariables,
} from "@/collection/graphql/generated";

/** Corrects what a field crop has yielded. Its figures follow, so the profit and loss is asked for anew. */
export const EDIT_CROP_YIELD: TypedDocumentNode<
  EditCropYieldMutation,
  EditCropYieldMutationVariables
> = gql`
  mutation EditCropYield($crop: UpdateFieldCropInput!) {
    updateFieldCrop(crop: $crop) {
      ok
      crop {
        id
        field {
          id
        }
        cropYear
        yieldTotal
        yieldPerAcre
        yieldUnit
        yieldStoredRate
      }
    }
  }
`;
