/*
 * Updates a pricing line and answers with its fragment. The line's id is part of the input, whose
 * type differs from the one for creation.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  UpdatePricelineMutation,
  UpdatePricelineMutationVariables,
} from "@/collection/graphql/generated";
import { Priceline } from "../fragments/Priceline";

export const updatePriceline: TypedDocumentNode<
  UpdatePricelineMutation,
  UpdatePricelineMutationVariables
> = gql`
  mutation UpdatePriceline($input: UpdatePricelineInput!) {
    updatePriceline(input: $input) {
      priceline {
        ...Priceline
      }
    }
  }
  ${Priceline}
`;
