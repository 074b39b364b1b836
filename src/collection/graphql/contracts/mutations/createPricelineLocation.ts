/*
 * Creates a location for pricing lines and answers with its fragment, whose definition is appended
 * because a GraphQL document must define the fragments it spreads.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  CreatePricelineLocationMutation,
  CreatePricelineLocationMutationVariables,
} from "@/collection/graphql/generated";
import { PricelineLocation } from "../fragments/PricelineLocation";

export const createPricelineLocation: TypedDocumentNode<
  CreatePricelineLocationMutation,
  CreatePricelineLocationMutationVariables
> = gql`
  mutation CreatePricelineLocation($input: CreatePricelineLocationInput!) {
    createPricelineLocation(input: $input) {
      pricelineLocation {
        ...PricelineLocation
      }
    }
  }
  ${PricelineLocation}
`;
