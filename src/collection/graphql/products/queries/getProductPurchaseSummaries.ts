import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetProductPurchaseSummariesQuery,
  GetProductPurchaseSummariesQueryVariables,
} from "@/collection/graphql/generated";

/** The year's products that pass the filters; `totalPurchaseCount` has an item for each without any. */
export const getProductPurchaseSummaries: TypedDocumentNode<
  GetProductPurchaseSummariesQuery,
  GetProductPurchaseSummariesQueryVariables
> = gql`
  query getProductPurchaseSummaries(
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
      amountAppliedTotal
      amountAppliedUnit
      amountRemainingTotal @client
      amountRemainingUnit @client
      amountPurchasedTotal
      amountPurchasedUnit
      costPerUnit
      costTotal
      lastPurchaseDate
      product {
        ...MinimalPurchasedProduct
      }
      purchases {
        id
        vendor {
          name
        }
      }
    }
    totalPurchaseCount: getProductPurchaseSummary(year: $year)
      @requiresPermission(feature: "inputs", actions: ["read"]) {
      __typename
    }
  }

  fragment MinimalPurchasedProduct on BaseProduct {
    id
    name
    type
    unitType
    ... on SeedProduct {
      commodity {
        ...Commodity
      }
    }
  }
`;
