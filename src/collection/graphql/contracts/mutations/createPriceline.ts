/*
 * Creates a pricing line and answers with its fragment. The contract it belongs to is told by
 * contractId within the input, not by a variable.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  CreatePricelineMutation,
  CreatePricelineMutationVariables,
} from "@/collection/graphql/generated";
import { Priceline } from "../fragments/Priceline";

export const createPriceline: TypedDocumentNode<
  CreatePricelineMutation,
  CreatePricelineMutationVariables
> = gql`
  mutation CreatePriceline($input: CreatePricelineInput!) {
    createPriceline(input: $input) {
      priceline {
        ...Priceline
      }
    }
  }
  ${Priceline}
`;
