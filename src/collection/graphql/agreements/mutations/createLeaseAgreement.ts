/*
 * Creates a lease agreement and reads the new record back in the shared Agreement selection. That
 * fragment is interpolated, as the cache's registry doesn't list it.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  CreateLeaseAgreementMutation,
  CreateLeaseAgreementMutationVariables,
} from "@/collection/graphql/generated";
import { AGREEMENT } from "../fragments/Agreement";

export const CREATE_LEASE_AGREEMENT: TypedDocumentNode<
  CreateLeaseAgreementMutation,
  CreateLeaseAgreementMutationVariables
> = gql`
  mutation createLeaseAgreement($agreement: LeaseAgreementFieldInput!) {
    createLeaseAgreement(agreement: $agreement) {
      ok
      leaseAgreement {
        ...Agreement
      }
    }
  }
  ${AGREEMENT}
`;
