/*
 * Updates a tractor; the returned id and detail let Apollo overwrite the cached tractor's fields
 * with the server's values.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  UpdateTractorMutation,
  UpdateTractorMutationVariables,
} from "@/collection/graphql/generated";

export const updateTractor: TypedDocumentNode<
  UpdateTractorMutation,
  UpdateTractorMutationVariables
> = gql`
  mutation updateTractor($input: UpdateTractorInput!) {
    updateTractor(tractor: $input) {
      ok
      tractor {
        ...TractorDetail
      }
    }
  }
`;
