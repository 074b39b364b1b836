/*
 * Updates an implement and gets its detail back, so Apollo can merge the stored values into the
 * cached implement by its id.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  UpdateImplementMutation,
  UpdateImplementMutationVariables,
} from "@/collection/graphql/generated";

export const updateImplement: TypedDocumentNode<
  UpdateImplementMutation,
  UpdateImplementMutationVariables
> = gql`
  mutation updateImplement($input: UpdateImplementInput!) {
    updateImplement(implement: $input) {
      ok
      implement {
        ...ImplementDetail
      }
    }
  }
`;
