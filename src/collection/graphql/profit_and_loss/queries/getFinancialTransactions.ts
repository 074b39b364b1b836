import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetTransactionsQuery,
  GetTransactionsQueryVariables,
} from "@/collection/graphql/generated";
import { FINANCIAL_TRANSACTION_FRAGMENT } from "../fragments/FinancialTransaction";

/** The ledger's entries, narrowed by whatever is given. */
export const GET_FINANCIAL_TRANSACTIONS: TypedDocumentNode<
  GetTransactionsQuery,
  GetTransactionsQueryVariables
> = gql`
  query GetTransactions(
    $account: Int
    $accountType: FinancialAccountType
    $cropYear: Int
    $startDate: Date
    $endDate: Date
  ) {
    transactions: getFinancialAccountTransactions(
      account: $account
      accountType: $accountType
      cropYear: $cropYear
      startDate: $startDate
      endDate: $endDate
    ) {
      ...Transaction
    }
  }
  ${FINANCIAL_TRANSACTION_FRAGMENT}
`;
