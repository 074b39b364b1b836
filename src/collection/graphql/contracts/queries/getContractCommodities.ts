import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetContractCommoditiesQuery,
  GetContractCommoditiesQueryVariables,
} from "@/collection/graphql/generated";

/** What the farm has sold so far. */
export const getContractCommodities: TypedDocumentNode<
  GetContractCommoditiesQuery,
  GetContractCommoditiesQueryVariables
> = gql`
  query getContractCommodities {
    contractCommodities: getContractCommodities
      @requiresPermission(feature: "contracts", actions: ["read"]) {
      id
      name
    }
  }
`;
