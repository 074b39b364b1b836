/*
 * Creates a group and answers with its id and name. The cached list does not gain it from this
 * answer, hence the refetch in useFieldGroups.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  CreateFieldGroupMutation,
  CreateFieldGroupMutationVariables,
} from "@/collection/graphql/generated";
import { FieldGroup } from "../fragments/FieldGroup";

export const createFieldGroup: TypedDocumentNode<
  CreateFieldGroupMutation,
  CreateFieldGroupMutationVariables
> = gql`
  mutation createFieldGroup($group: CreateFieldGroupInput!) {
    createFieldGroup(group: $group) {
      ok
      group {
        ...FieldGroup
      }
    }
  }
  ${FieldGroup}
`;
