/*
 * Posts the current and the new password and selects only `ok`; a refused password rejects the
 * mutation, as with one that is too short.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  UpdatePasswordMutation,
  UpdatePasswordMutationVariables,
} from "@/collection/graphql/generated";

export const updatePassword: TypedDocumentNode<
  UpdatePasswordMutation,
  UpdatePasswordMutationVariables
> = gql`
  mutation updatePassword($input: UpdatePasswordInput!) {
    updatePassword(input: $input) @rest(path: "/users/password/update", method: "POST") {
      ok
    }
  }
`;
