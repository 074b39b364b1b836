import { gql, type TypedDocumentNode } from "@apollo/client";
import type { ProductFiguresFragment } from "@/collection/graphql/generated";

/** A product in a crop year, without the work that took it. */
export const ProductFigures: TypedDocumentNode<ProductFiguresFragment> = gql`
  fragment ProductFigures on ProductPurchaseSummary {
    amountAppliedTotal
    amountAppliedUnit
    amountPurchasedTotal
    amountPurchasedUnit
    amountRemainingTotal @client
    amountRemainingUnit @client
    costTotal
    costPerUnit
    lastPurchaseDate
    product {
      ...DetailedProduct
    }
    purchases {
      ...InputPurchase
    }
    __typename
  }
`;
