import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetFinancialAccountsDataQuery,
  GetFinancialAccountsDataQueryVariables,
} from "@/collection/graphql/generated";
import { FINANCIAL_ACCOUNT_FRAGMENT } from "../fragments/FinancialAccount";

/** All accounts, archived ones included. */
export const GET_FINANCIAL_ACCOUNTS: TypedDocumentNode<
  GetFinancialAccountsDataQuery,
  GetFinancialAccountsDataQueryVariables
> = gql`
  query GetFinancialAccountsData {
    accountList: getFinancialAccounts {
      ...Account
    }
  }
  ${FINANCIAL_ACCOUNT_FRAGMENT}
`;
