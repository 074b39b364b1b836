/*
 * Reads one implement by id under the alias `implement`, with the same fragment that the list and
 * the mutations use.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetImplementByIdQuery,
  GetImplementByIdQueryVariables,
} from "@/collection/graphql/generated";

export const getImplementById: TypedDocumentNode<
  GetImplementByIdQuery,
  GetImplementByIdQueryVariables
> = gql`
  query getImplementById($id: Int!) {
    implement: getImplementById(id: $id) @requiresPermission(feature: "equipment", actions: ["read"]) {
      ...ImplementDetail
    }
  }
`;
