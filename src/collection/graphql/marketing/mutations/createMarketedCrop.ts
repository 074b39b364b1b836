/*
 * Creates a marketing plan and gets it back in full, so the answer can go into the cache and to
 * the form that sent it. The plan in the answer may be absent.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  CreateMarketedCropMutation,
  CreateMarketedCropMutationVariables,
} from "@/collection/graphql/generated";
import { MARKETED_CROP_FRAGMENT } from "../fragments/MarketedCrop";

export const CREATE_MARKETED_CROP: TypedDocumentNode<
  CreateMarketedCropMutation,
  CreateMarketedCropMutationVariables
> = gql`
  mutation CreateMarketedCrop($input: MarketedCropInput!) {
    createMarketedCrop(input: $input) {
      marketedCrop {
        ...MarketedCrop
      }
    }
  }
  ${MARKETED_CROP_FRAGMENT}
`;
