/*
 * Selects an activity with its inputs, the reverse of `DetailedProductPurchaseSummary`, which goes
 * from the inputs to their activity.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type { ProductActivityFragment } from "@/collection/graphql/generated";

export const ProductActivity: TypedDocumentNode<ProductActivityFragment> = gql`
  fragment ProductActivity on Activity {
    id
    acreage
    date
    type {
      id
      category
      name
    }
    field {
      id
      name
    }
    inputs {
      ...ActivityInputDetail
    }
    __typename
  }
`;
