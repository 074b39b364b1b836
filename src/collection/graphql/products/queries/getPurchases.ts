import { gql, type TypedDocumentNode } from "@apollo/client";
import type { GetPurchasesQuery, GetPurchasesQueryVariables } from "@/collection/graphql/generated";

/** All purchases of a crop year, without the work that took the products: there is much. */
export const getPurchases: TypedDocumentNode<GetPurchasesQuery, GetPurchasesQueryVariables> = gql`
  query getPurchases($year: Int!) {
    purchaseSummaries: getProductPurchaseSummary(year: $year)
      @requiresPermission(feature: "inputs", actions: ["read"]) {
      purchases {
        ...InputPurchase
      }
    }
  }
`;
