/*
 * Changes a ledger entry through the `UpdateTransaction` mutation. The answer brings the entry in
 * the `Transaction` fragment, so the caller gets it as stored and with the same fields as the
 * ledger query.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  UpdateTransactionMutation,
  UpdateTransactionMutationVariables,
} from "@/collection/graphql/generated";
import { FINANCIAL_TRANSACTION_FRAGMENT } from "../fragments/FinancialTransaction";

export const UPDATE_FINANCIAL_TRANSACTION: TypedDocumentNode<
  UpdateTransactionMutation,
  UpdateTransactionMutationVariables
> = gql`
  mutation UpdateTransaction($transaction: UpdateFinancialAccountTransactionInput!) {
    updateFinancialAccountTransaction(transaction: $transaction) {
      ok
      transaction {
        ...Transaction
      }
    }
  }
  ${FINANCIAL_TRANSACTION_FRAGMENT}
`;
