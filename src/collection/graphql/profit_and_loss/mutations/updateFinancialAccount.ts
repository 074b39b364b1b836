/*
 * Changes a financial account through the `UpdateAccount` mutation. Beside `ok`, the answer brings
 * the account in the `Account` fragment, the same fields that the account list reads.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  UpdateAccountMutation,
  UpdateAccountMutationVariables,
} from "@/collection/graphql/generated";
import { FINANCIAL_ACCOUNT_FRAGMENT } from "../fragments/FinancialAccount";

export const UPDATE_FINANCIAL_ACCOUNT: TypedDocumentNode<
  UpdateAccountMutation,
  UpdateAccountMutationVariables
> = gql`
  mutation UpdateAccount($account: UpdateFinancialAccountInput!) {
    updateFinancialAccount(account: $account) {
      ok
      account {
        ...Account
      }
    }
  }
  ${FINANCIAL_ACCOUNT_FRAGMENT}
`;
