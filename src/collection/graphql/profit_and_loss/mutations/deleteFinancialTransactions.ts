/*
 * Deletes ledger entries by their ids, many in one request. The answer holds just `ok`, so the
 * caller has to bring the lists up to date.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  DeleteAccountTransactionsMutation,
  DeleteAccountTransactionsMutationVariables,
} from "@/collection/graphql/generated";

export const DELETE_FINANCIAL_TRANSACTIONS: TypedDocumentNode<
  DeleteAccountTransactionsMutation,
  DeleteAccountTransactionsMutationVariables
> = gql`
  mutation DeleteAccountTransactions($ids: [Int]!) {
    deleteFinancialAccountTransactions(ids: $ids) {
      ok
    }
  }
`;
