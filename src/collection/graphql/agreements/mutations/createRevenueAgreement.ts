/*
 * Creates a revenue agreement and reads it back as the shared Agreement fragment. The document
 * carries that fragment itself, as the cache's registry doesn't list it.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  CreateRevenueAgreementMutation,
  CreateRevenueAgreementMutationVariables,
} from "@/collection/graphql/generated";
import { AGREEMENT } from "../fragments/Agreement";

export const CREATE_REVENUE_AGREEMENT: TypedDocumentNode<
  CreateRevenueAgreementMutation,
  CreateRevenueAgreementMutationVariables
> = gql`
  mutation createRevenueAgreement($agreement: RevenueAgreementFieldInput!) {
    createRevenueAgreement(agreement: $agreement) {
      ok
      revenueAgreement {
        ...Agreement
      }
    }
  }
  ${AGREEMENT}
`;
