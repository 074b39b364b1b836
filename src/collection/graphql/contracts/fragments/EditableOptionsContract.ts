/*
 * Adds the premium, strike price and revenue fields of options to the shared editable ones. The
 * type is read as contractSubtypeOptions, a name that the other kinds don't use.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type { EditableOptionsContractFragment } from "@/collection/graphql/generated";
import { EditableBaseContract } from "./EditableBaseContract";

export const EditableOptionsContract: TypedDocumentNode<EditableOptionsContractFragment> = gql`
  fragment EditableOptionsContract on OptionsContract {
    ...EditableBaseContract
    contractSubtypeOptions: contractType
    currentMarketPremium
    expirationDate
    premium
    quantity
    revenueImpact
    strikePrice
  }
  ${EditableBaseContract}
`;
