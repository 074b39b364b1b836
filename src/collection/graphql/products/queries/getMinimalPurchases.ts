/*
 * Asks for just the ids and vendors of a year's purchases, by product. Its operation is named
 * `getPurchaseIdsForProduct`, unlike the constant. Without the right to read inputs nothing of it
 * remains.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetPurchaseIdsForProductQuery,
  GetPurchaseIdsForProductQueryVariables,
} from "@/collection/graphql/generated";

export const getMinimalPurchases: TypedDocumentNode<
  GetPurchaseIdsForProductQuery,
  GetPurchaseIdsForProductQueryVariables
> = gql`
  query getPurchaseIdsForProduct($products: [Int!], $year: Int!) {
    purchaseSummaries: getProductPurchaseSummary(products: $products, year: $year)
      @requiresPermission(feature: "inputs", actions: ["read"]) {
      product {
        ... on BaseProduct {
          id
        }
      }
      purchases {
        id
        vendor {
          name
        }
      }
    }
  }
`;
