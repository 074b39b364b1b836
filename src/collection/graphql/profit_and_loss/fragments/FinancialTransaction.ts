/*
 * Reads a transaction with its account and the commodity crops or field crops it is allocated to.
 * `Account` is interpolated at the end, as the spread needs its definition in the same document.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type { TransactionFragment } from "@/collection/graphql/generated";
import { FINANCIAL_ACCOUNT_FRAGMENT } from "./FinancialAccount";

export const FINANCIAL_TRANSACTION_FRAGMENT: TypedDocumentNode<TransactionFragment> = gql`
  fragment Transaction on FinancialAccountTransaction {
    id
    allocateType
    amount
    cropYear
    date
    notes
    account {
      ...Account
    }
    allocateCommodityCrops {
      id
      name
    }
    allocateFieldCrops {
      id
      commodity {
        id
        name
      }
      field {
        id
        name
      }
    }
  }
  ${FINANCIAL_ACCOUNT_FRAGMENT}
`;
