/*
 * Deletes one group by id; the answer is only ok, so useFieldGroups has the list fetched again to
 * drop it.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  DeleteFieldGroupMutation,
  DeleteFieldGroupMutationVariables,
} from "@/collection/graphql/generated";

export const deleteFieldGroup: TypedDocumentNode<
  DeleteFieldGroupMutation,
  DeleteFieldGroupMutationVariables
> = gql`
  mutation deleteFieldGroup($groupId: Int!) {
    deleteFieldGroup(groupId: $groupId) {
      ok
    }
  }
`;
