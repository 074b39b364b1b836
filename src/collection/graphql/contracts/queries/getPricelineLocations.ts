/*
 * Asks for the priceline locations. It takes no variables, and without an alias the answer stands
 * under the field's own name.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetPricelineLocationsQuery,
  GetPricelineLocationsQueryVariables,
} from "@/collection/graphql/generated";
import { PricelineLocation } from "../fragments/PricelineLocation";

export const getPricelineLocations: TypedDocumentNode<
  GetPricelineLocationsQuery,
  GetPricelineLocationsQueryVariables
> = gql`
  query getPricelineLocations {
    getPricelineLocations {
      ...PricelineLocation
    }
  }
  ${PricelineLocation}
`;
