/*
 * Changes a revenue agreement and reads the record back in the shared Agreement selection. Its
 * input type differs from the one that creating such an agreement takes.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  UpdateRevenueAgreementMutation,
  UpdateRevenueAgreementMutationVariables,
} from "@/collection/graphql/generated";
import { AGREEMENT } from "../fragments/Agreement";

export const UPDATE_REVENUE_AGREEMENT: TypedDocumentNode<
  UpdateRevenueAgreementMutation,
  UpdateRevenueAgreementMutationVariables
> = gql`
  mutation updateRevenueAgreement($agreement: UpdateRevenueAgreementFieldInput!) {
    updateRevenueAgreement(agreement: $agreement) {
      ok
      revenueAgreement {
        ...Agreement
      }
    }
  }
  ${AGREEMENT}
`;
