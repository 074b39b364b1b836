/*
 * Deletes one marketing plan by its id. The answer holds only ok, so lists have to be refreshed
 * separately.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  DeleteMarketedCropMutation,
  DeleteMarketedCropMutationVariables,
} from "@/collection/graphql/generated";

export const DELETE_MARKETED_CROP: TypedDocumentNode<
  DeleteMarketedCropMutation,
  DeleteMarketedCropMutationVariables
> = gql`
  mutation DeleteMarketedCrop($id: Int!) {
    deleteMarketedCrop(id: $id) {
      ok
    }
  }
`;
