/*
 * Reads one marketing plan in full by its id. Editing a plan refetches this query by its operation
 * name, MarketedCrop.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type { MarketedCropQuery, MarketedCropQueryVariables } from "@/collection/graphql/generated";
import { MARKETED_CROP_FRAGMENT } from "../fragments/MarketedCrop";

export const GET_MARKETED_CROP: TypedDocumentNode<MarketedCropQuery, MarketedCropQueryVariables> =
  gql`
  query MarketedCrop($id: Int!) {
    marketedCrop: getMarketedCrop(id: $id) {
      ...MarketedCrop
    }
  }
  ${MARKETED_CROP_FRAGMENT}
`;
