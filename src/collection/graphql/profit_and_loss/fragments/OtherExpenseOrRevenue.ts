/*
 * Reads a year's other expenses or revenue, in total and per account. It brings the `Account`
 * fragment along, so a document that includes this one needn't add it.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type { OtherExpenseOrRevenueFragment } from "@/collection/graphql/generated";
import { FINANCIAL_ACCOUNT_FRAGMENT } from "./FinancialAccount";

export const OTHER_EXPENSE_REVENUE_FRAGMENT: TypedDocumentNode<OtherExpenseOrRevenueFragment> = gql`
  fragment OtherExpenseOrRevenue on ProfitAndLossYearOther {
    accountType
    amountTotal
    cropYear
    name
    accounts {
      account {
        ...Account
      }
      amountTotal
    }
  }
  ${FINANCIAL_ACCOUNT_FRAGMENT}
`;
