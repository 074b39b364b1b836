/*
 * Asks for the names of the contracts' buyers, a field that is skipped unless the user may read
 * contracts.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetContractBuyerNamesQuery,
  GetContractBuyerNamesQueryVariables,
} from "@/collection/graphql/generated";

export const getContractBuyerNames: TypedDocumentNode<
  GetContractBuyerNamesQuery,
  GetContractBuyerNamesQueryVariables
> = gql`
  query getContractBuyerNames {
    buyerNames: getContractBuyerNames
      @requiresPermission(feature: "contracts", actions: ["read"]) {
      name
    }
  }
`;
