/*
 * Selects one purchase with its amounts, costs and vendor; `ProductFigures` spreads it by name,
 * and it brings the whole product along.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type { InputPurchaseFragment } from "@/collection/graphql/generated";

export const InputPurchase: TypedDocumentNode<InputPurchaseFragment> = gql`
  fragment InputPurchase on ProductPurchase {
    id
    amountTotal
    amountUnit
    costPerUnit
    costRate
    costTotal
    cropYear
    date
    product {
      ...DetailedProduct
    }
    vendor {
      name
    }
    __typename
  }
`;
