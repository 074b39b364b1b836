/*
 * Creates an implement and asks for its detail in return, so that the answer can be appended to
 * the cached `getImplements` list.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  CreateImplementMutation,
  CreateImplementMutationVariables,
} from "@/collection/graphql/generated";

export const createImplement: TypedDocumentNode<
  CreateImplementMutation,
  CreateImplementMutationVariables
> = gql`
  mutation createImplement($input: CreateImplementInput!) {
    createImplement(implement: $input) {
      ok
      implement {
        ...ImplementDetail
      }
    }
  }
`;
