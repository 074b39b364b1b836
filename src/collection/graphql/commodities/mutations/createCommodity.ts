/*
 * Defines the mutation that creates a commodity and answers with the stored record. The alias
 * result lets creation and update be read in the same shape.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  CreateCommodityMutation,
  CreateCommodityMutationVariables,
} from "@/collection/graphql/generated";

export const CREATE_COMMODITY: TypedDocumentNode<
  CreateCommodityMutation,
  CreateCommodityMutationVariables
> = gql`
  mutation createCommodity($commodity: CreateCommodityInput!) {
    result: createCommodity(commodity: $commodity) {
      ok
      commodity {
        ...Commodity
      }
    }
  }
`;
