/*
 * Reads the id and name of the implement types; their activityTypes, which ImplementDetail
 * selects, are left out.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetImplementTypesQuery,
  GetImplementTypesQueryVariables,
} from "@/collection/graphql/generated";

export const getImplementTypes: TypedDocumentNode<
  GetImplementTypesQuery,
  GetImplementTypesQueryVariables
> = gql`
  query getImplementTypes {
    types: getImplementTypes {
      id
      name
    }
  }
`;
