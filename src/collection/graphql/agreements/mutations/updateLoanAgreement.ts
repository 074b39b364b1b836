/*
 * Changes a loan agreement and reads the record back in the shared Agreement selection. Its input
 * type differs from the one that creating a loan takes.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  UpdateLoanAgreementMutation,
  UpdateLoanAgreementMutationVariables,
} from "@/collection/graphql/generated";
import { AGREEMENT } from "../fragments/Agreement";

export const UPDATE_LOAN_AGREEMENT: TypedDocumentNode<
  UpdateLoanAgreementMutation,
  UpdateLoanAgreementMutationVariables
> = gql`
  mutation updateLoanAgreement($agreement: UpdateLoanAgreementFieldInput!) {
    updateLoanAgreement(agreement: $agreement) {
      ok
      loanAgreement {
        ...Agreement
      }
    }
  }
  ${AGREEMENT}
`;
