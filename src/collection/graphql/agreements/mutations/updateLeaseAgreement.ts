/*
 * Changes a lease agreement and reads the record back in the shared Agreement selection. Its input
 * type differs from the one that creating a lease takes.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  UpdateLeaseAgreementMutation,
  UpdateLeaseAgreementMutationVariables,
} from "@/collection/graphql/generated";
import { AGREEMENT } from "../fragments/Agreement";

export const UPDATE_LEASE_AGREEMENT: TypedDocumentNode<
  UpdateLeaseAgreementMutation,
  UpdateLeaseAgreementMutationVariables
> = gql`
  mutation updateLeaseAgreement($agreement: UpdateLeaseAgreementFieldInput!) {
    updateLeaseAgreement(agreement: $agreement) {
      ok
      leaseAgreement {
        ...Agreement
      }
    }
  }
  ${AGREEMENT}
`;
