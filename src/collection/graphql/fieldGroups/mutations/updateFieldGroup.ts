/*
 * Changes a group and answers with the FieldGroup fragment, whose id lets the cache update the
 * group wherever it is shown, without a refetch.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  UpdateFieldGroupMutation,
  UpdateFieldGroupMutationVariables,
} from "@/collection/graphql/generated";
import { FieldGroup } from "../fragments/FieldGroup";

export const updateFieldGroup: TypedDocumentNode<
  UpdateFieldGroupMutation,
  UpdateFieldGroupMutationVariables
> = gql`
  mutation updateFieldGroup($group: UpdateFieldGroupInput!) {
    updateFieldGroup(group: $group) {
      ok
      group {
        ...FieldGroup
      }
    }
  }
  ${FieldGroup}
`;
