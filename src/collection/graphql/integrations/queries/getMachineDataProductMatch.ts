/*
 * Query for one product match together with its scored candidates. The candidates are selected
 * here and not in the shared fragment, so neither the list query nor the mutation's answer brings
 * them along.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetMachineDataProductMatchQuery,
  GetMachineDataProductMatchQueryVariables,
} from "@/collection/graphql/generated";
import { MachineDataProductMatch } from "../fragments/MachineDataProductMatch";

export const GET_MACHINE_DATA_PRODUCT_MATCH: TypedDocumentNode<
  GetMachineDataProductMatchQuery,
  GetMachineDataProductMatchQueryVariables
> = gql`
  query getMachineDataProductMatch($id: Int!) {
    productMatch: getMachineDataProductMatch(id: $id) {
      ...MachineDataProductMatch
      possibleMatches {
        matchScore
        product {
          ...DetailedProduct
        }
      }
    }
  }
  ${MachineDataProductMatch}
`;
