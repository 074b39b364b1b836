/*
 * The fields of an account that lists, transactions and yearly figures share; grouping needs
 * `accountType` and `isArchived`.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type { AccountFragment } from "@/collection/graphql/generated";

export const FINANCIAL_ACCOUNT_FRAGMENT: TypedDocumentNode<AccountFragment> = gql`
  fragment Account on FinancialAccount {
    id
    accountType
    isArchived
    name
  }
`;
