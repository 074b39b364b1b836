/*
 * Defines the mutation that changes a commodity. Its answer carries the same fields as the query
 * of all commodities, so it can stand in for the listed record.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  UpdateCommodityMutation,
  UpdateCommodityMutationVariables,
} from "@/collection/graphql/generated";

export const UPDATE_COMMODITY: TypedDocumentNode<
  UpdateCommodityMutation,
  UpdateCommodityMutationVariables
> = gql`
  mutation updateCommodity($commodity: UpdateCommodityInput!) {
    result: updateCommodity(commodity: $commodity) {
      ok
      commodity {
        ...Commodity
      }
    }
  }
`;
