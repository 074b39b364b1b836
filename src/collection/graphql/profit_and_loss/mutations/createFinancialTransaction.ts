/*
 * Adds a ledger entry through the `CreateTransaction` mutation. The answer brings the entry in the
 * `Transaction` fragment, the same fields as the ledger query, so that it can be put into lists
 * already read.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  CreateTransactionMutation,
  CreateTransactionMutationVariables,
} from "@/collection/graphql/generated";
import { FINANCIAL_TRANSACTION_FRAGMENT } from "../fragments/FinancialTransaction";

export const CREATE_FINANCIAL_TRANSACTION: TypedDocumentNode<
  CreateTransactionMutation,
  CreateTransactionMutationVariables
> = gql`
  mutation CreateTransaction($transaction: CreateFinancialAccountTransactionInput!) {
    createFinancialAccountTransaction(transaction: $transaction) {
      ok
      transaction {
        ...Transaction
      }
    }
  }
  ${FINANCIAL_TRANSACTION_FRAGMENT}
`;
