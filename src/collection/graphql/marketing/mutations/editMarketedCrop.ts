/*
 * Changes the plan with the given id and gets it back in full. The id in the answer lets Apollo
 * update the cached plan wherever it is shown.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  EditMarketedCropMutation,
  EditMarketedCropMutationVariables,
} from "@/collection/graphql/generated";
import { MARKETED_CROP_FRAGMENT } from "../fragments/MarketedCrop";

export const EDIT_MARKETED_CROP: TypedDocumentNode<
  EditMarketedCropMutation,
  EditMarketedCropMutationVariables
> = gql`
  mutation EditMarketedCrop($id: Int!, $input: MarketedCropInput!) {
    editMarketedCrop(id: $id, input: $input) {
      marketedCrop {
        ...MarketedCrop
      }
    }
  }
  ${MARKETED_CROP_FRAGMENT}
`;
