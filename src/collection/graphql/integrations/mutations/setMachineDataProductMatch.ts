import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  SetMachineDataProductMatchMutation,
  SetMachineDataProductMatchMutationVariables,
} from "@/collection/graphql/generated";
import { MachineDataProductMatch } from "../fragments/MachineDataProductMatch";

/** Without a product, which must be sent as null, the match is taken away. */
export const SET_MACHINE_DATA_PRODUCT_MATCH: TypedDocumentNode<
  SetMachineDataProductMatchMutation,
  SetMachineDataProductMatchMutationVariables
> = gql`
  mutation setMachineDataProductMatch($matchId: Int!, $productId: Int, $rewriteHistory: Boolean!) {
    setMachineDataProductMatch(
      matchId: $matchId
      productId: $productId
      rewriteHistory: $rewriteHistory
    ) {
      ok
      match {
        ...MachineDataProductMatch
      }
    }
  }
  ${MachineDataProductMatch}
`;
