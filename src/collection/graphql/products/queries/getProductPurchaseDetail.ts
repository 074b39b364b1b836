import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetProductPurchaseDetailQuery,
  GetProductPurchaseDetailQueryVariables,
} from "@/collection/graphql/generated";

export const getProductPurchaseDetail: TypedDocumentNode<
  GetProductPurchaseDetailQuery,
  GetProductPurchaseDetailQueryVariables
> = gql`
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
    ) @requiresPermission(feature: "inputs", actions: ["read"]) {
      ...DetailedProductPurchaseSummary
    }
  }
`;
