/*
 * Selects what the editable cash, futures and options contracts have in common, on the type
 * BaseContract. The three fragments spread it and add their own fields. It brings the plan's
 * underlyings besides the contract's own, both in the same shape.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type { EditableBaseContractFragment } from "@/collection/graphql/generated";
import { BasicUnderlying } from "../../marketing/fragments/BasicUnderlying";

export const EditableBaseContract: TypedDocumentNode<EditableBaseContractFragment> = gql`
  fragment EditableBaseContract on BaseContract {
    id
    commodity {
      ...Commodity
    }
    contractDate
    contractSource
    contractStatus
    contractSubtype @client
    enabled
    marketedCrop {
      id
      allowsSpeculativeContracts @client
      commodity {
        ...Commodity
      }
      harvestPrice
      name
      underlyings {
        ...BasicUnderlying
      }
    }
    notes
    quantityUnit
    underlying {
      ...BasicUnderlying
    }
  }
  ${BasicUnderlying}
`;
