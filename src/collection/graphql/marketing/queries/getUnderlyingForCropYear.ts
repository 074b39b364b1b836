/*
 * Reads the futures contracts that belong to a commodity and a crop year, with price, expiration
 * and the flags for the default, front and harvest months. Both variables are required, so the
 * caller must know them before it asks.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetUnderlyingForCropYearQuery,
  GetUnderlyingForCropYearQueryVariables,
} from "@/collection/graphql/generated";

export const getUnderlyingForCropYear: TypedDocumentNode<
  GetUnderlyingForCropYearQuery,
  GetUnderlyingForCropYearQueryVariables
> = gql`
  query GetUnderlyingForCropYear($commodityId: Int!, $cropYear: Int!) {
    getUnderlyingForCropYear(commodityId: $commodityId, cropYear: $cropYear) {
      commodity {
        id
        name
      }
      currentMarketPrice
      fullName
      futuresExpirationDate
      isDefault
      isFrontMonth
      isHarvestMonth
      month
      shortName
      symbol
      year
    }
  }
`;
