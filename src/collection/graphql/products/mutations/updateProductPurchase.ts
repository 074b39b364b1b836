/*
 * Changes a purchase and asks for its `InputPurchase` fields again, so that the cache can take the
 * new values from the answer instead of another query.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  UpdateProductPurchaseMutation,
  UpdateProductPurchaseMutationVariables,
} from "@/collection/graphql/generated";

export const updateProductPurchase: TypedDocumentNode<
  UpdateProductPurchaseMutation,
  UpdateProductPurchaseMutationVariables
> = gql`
  mutation updateProductPurchase($productPurchase: UpdateProductPurchaseInput!) {
    updateProductPurchase(productPurchase: $productPurchase) {
      ok
      productPurchase {
        ...InputPurchase
      }
    }
  }
`;
