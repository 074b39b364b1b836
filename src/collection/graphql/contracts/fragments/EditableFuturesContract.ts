/*
 * Adds the price, gain and settlement fields of futures to the shared editable ones. The type is
 * read as contractSubtypeFutures, a name that the other kinds don't use.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type { EditableFuturesContractFragment } from "@/collection/graphql/generated";
import { EditableBaseContract } from "./EditableBaseContract";

export const EditableFuturesContract: TypedDocumentNode<EditableFuturesContractFragment> = gql`
  fragment EditableFuturesContract on FuturesContract {
    ...EditableBaseContract
    contractPrice
    contractSubtypeFutures: contractType
    expirationDate
    netGain
    netPrice
    quantity
    settlementPrice
  }
  ${EditableBaseContract}
`;
