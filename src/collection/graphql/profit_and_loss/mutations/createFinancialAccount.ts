/*
 * Adds a financial account through the `CreateAccount` mutation. Beside `ok`, the answer brings
 * the account in the `Account` fragment, the same fields that the account list reads.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  CreateAccountMutation,
  CreateAccountMutationVariables,
} from "@/collection/graphql/generated";
import { FINANCIAL_ACCOUNT_FRAGMENT } from "../fragments/FinancialAccount";

export const CREATE_FINANCIAL_ACCOUNT: TypedDocumentNode<
  CreateAccountMutation,
  CreateAccountMutationVariables
> = gql`
  mutation CreateAccount($account: CreateFinancialAccountInput!) {
    createFinancialAccount(account: $account) {
      ok
      account {
        ...Account
      }
    }
  }
  ${FINANCIAL_ACCOUNT_FRAGMENT}
`;
