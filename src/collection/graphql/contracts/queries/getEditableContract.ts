import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetEditableContractQuery,
  GetEditableContractQueryVariables,
} from "@/collection/graphql/generated";
import { EditableFuturesContract } from "../fragments/EditableFuturesContract";
import { EditableOptionsContract } from "../fragments/EditableOptionsContract";
import { LegacyEditableCashContract } from "../fragments/LegacyEditableCashContract";

/** A contract of any kind, with all that its form changes. */
export const getEditableContract: TypedDocumentNode<
  GetEditableContractQuery,
  GetEditableContractQueryVariables
> = gql`
  query getEditableContract($id: Int!) {
    contract: getContract(id: $id) {
      ... on CashContract {
        ...LegacyEditableCashContract
      }
      ... on FuturesContract {
        ...EditableFuturesContract
      }
      ... on OptionsContract {
        ...EditableOptionsContract
      }
    }
  }
  ${EditableFuturesContract}
  ${EditableOptionsContract}
  ${LegacyEditableCashContract}
`;
