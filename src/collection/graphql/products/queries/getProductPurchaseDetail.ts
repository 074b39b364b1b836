import { type DocumentNode, gql, type TypedDocumentNode } from "@apollo/client";
import type {
  ProductDetailsQuery,
  ProductDetailsQueryVariables,
} from "@/collection/graphql/generated";

/**
 * Products in a crop year, with the work that took them. The cache keeps the work as one value, see
 * `wholeListsLink`.
 */
export const getProductPurchaseDetail: TypedDocumentNode<
  ProductDetailsQuery,
  ProductDetailsQueryVariables
> = gql`
  query getProductPurchaseDetail($year: Int!, $products: [Int!]) {
    purchaseSummaries: productDetails(products: $products, year: $year)
      @requiresPermission(feature: "inputs", actions: ["read"]) {
      ...ProductFigures
      activityInputs: productUses
    }
  }
`;

/** What the server is asked for in its place. */
export const productPurchaseDetailRequest: DocumentNode = gql`
  query getProductPurchaseDetail(
    $year: Int!
    $purchaseStartDate: Date
    $purchaseEndDate: Date
    $commodities: [Int]
    $products: [Int!]
    $productTypes: [ProductType!]
    $restrictedUse: Boolean
  ) {
    purchaseSummaries: getProductPurchaseSummary(
      products: $products
      productTypes: $productTypes
      commodities: $commodities
      purchaseStartDate: $purchaseStartDate
      purchaseEndDate: $purchaseEndDate
      restrictedUse: $restrictedUse
      year: $year
    ) {
      ...DetailedProductPurchaseSummary
    }
  }
`;
