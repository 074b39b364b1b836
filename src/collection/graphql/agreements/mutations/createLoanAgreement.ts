/*
 * Creates a loan agreement and reads it back in the shared Agreement selection, whose fragment
 * must be interpolated: the cache's registry doesn't list it.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  CreateLoanAgreementMutation,
  CreateLoanAgreementMutationVariables,
} from "@/collection/graphql/generated";
import { AGREEMENT } from "../fragments/Agreement";

export const CREATE_LOAN_AGREEMENT: TypedDocumentNode<
  CreateLoanAgreementMutation,
  CreateLoanAgreementMutationVariables
> = gql`
  mutation createLoanAgreement($agreement: LoanAgreementFieldInput!) {
    createLoanAgreement(agreement: $agreement) {
      ok
      loanAgreement {
        ...Agreement
      }
    }
  }
  ${AGREEMENT}
`;
