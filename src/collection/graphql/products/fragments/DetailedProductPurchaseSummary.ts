/*
 * Adds to `ProductFigures` the work that took the product, each input with its activity, field and
 * date. The figures alone suffice where that work isn't shown.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type { DetailedProductPurchaseSummaryFragment } from "@/collection/graphql/generated";

export const DetailedProductPurchaseSummary: TypedDocumentNode<DetailedProductPurchaseSummaryFragment> = gql`
  fragment DetailedProductPurchaseSummary on ProductPurchaseSummary {
    ...ProductFigures
    activityInputs {
      ...ActivityInputDetail
      activity {
        acreage
        date
        id
        field {
          id
          name
        }
        type {
          name
        }
      }
    }
    __typename
  }
`;
