/*
 * Reads one tractor by id under the alias `tractor`, with the same fragment that the list and the
 * mutations use.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetTractorByIdQuery,
  GetTractorByIdQueryVariables,
} from "@/collection/graphql/generated";

export const getTractorById: TypedDocumentNode<GetTractorByIdQuery, GetTractorByIdQueryVariables> =
  gql`
  query getTractorById($id: Int!) {
    tractor: getTractorById(id: $id) @requiresPermission(feature: "equipment", actions: ["read"]) {
      ...TractorDetail
    }
  }
`;
