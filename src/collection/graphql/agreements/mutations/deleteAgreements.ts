/*
 * Deletes several agreements by id in one request; its answer names no records, so it alone
 * updates none in the cache.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  DeleteAgreementsMutation,
  DeleteAgreementsMutationVariables,
} from "@/collection/graphql/generated";

export const DELETE_AGREEMENTS: TypedDocumentNode<
  DeleteAgreementsMutation,
  DeleteAgreementsMutationVariables
> = gql`
  mutation deleteAgreements($ids: [Int]!) {
    deleteAgreements(ids: $ids) {
      ok
    }
  }
`;
