/*
 * Deletes a purchase by its id. The answer is `ok` alone, so it doesn't itself tell the cache
 * which purchase is gone.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  DeleteProductPurchaseMutation,
  DeleteProductPurchaseMutationVariables,
} from "@/collection/graphql/generated";

export const deleteProductPurchase: TypedDocumentNode<
  DeleteProductPurchaseMutation,
  DeleteProductPurchaseMutationVariables
> = gql`
  mutation deleteProductPurchase($productPurchaseId: Int!) {
    deleteProductPurchase(productPurchaseId: $productPurchaseId) {
      ok
    }
  }
`;
