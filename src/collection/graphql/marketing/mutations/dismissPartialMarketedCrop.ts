/*
 * Dismisses a crop that has no plan. Such a crop has no id of its own here, so its commodity and
 * year together name it.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  DismissPartialMarketedCropMutation,
  DismissPartialMarketedCropMutationVariables,
} from "@/collection/graphql/generated";

export const DISMISS_PARTIAL_MARKETED_CROP: TypedDocumentNode<
  DismissPartialMarketedCropMutation,
  DismissPartialMarketedCropMutationVariables
> = gql`
  mutation DismissPartialMarketedCrop($commodityId: Int!, $year: Int!) {
    dismissPartialMarketedCrop(commodityId: $commodityId, year: $year) {
      ok
    }
  }
`;
