/*
 * Creates a tractor and asks for its detail in return, which callers append to the cached
 * `getTractors` list.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  CreateTractorMutation,
  CreateTractorMutationVariables,
} from "@/collection/graphql/generated";

export const createTractor: TypedDocumentNode<
  CreateTractorMutation,
  CreateTractorMutationVariables
> = gql`
  mutation createTractor($input: CreateTractorInput!) {
    createTractor(tractor: $input) {
      ok
      tractor {
        ...TractorDetail
      }
    }
  }
`;
