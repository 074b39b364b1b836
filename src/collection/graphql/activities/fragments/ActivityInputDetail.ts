/*
 * Selects one input of an activity with its amounts, area and costs. The product's fields come
 * from `DetailedProduct`, spread by name alone.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type { ActivityInputDetailFragment } from "@/collection/graphql/generated";

export const ActivityInputDetail: TypedDocumentNode<ActivityInputDetailFragment> = gql`
  fragment ActivityInputDetail on ActivityInput {
    id
    acreage
    area
    areaUnit
    amount
    amountRate
    amountUnit
    inputCostPerAcre
    inputCostPerUnit
    inputCostTotal
    product {
      ...DetailedProduct
    }
  }
`;
