/*
 * Records a new purchase and gets it back with the fields of `InputPurchase`. That fragment is
 * only spread by name here, so the client must know it already.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  CreateProductPurchaseMutation,
  CreateProductPurchaseMutationVariables,
} from "@/collection/graphql/generated";

export const createProductPurchase: TypedDocumentNode<
  CreateProductPurchaseMutation,
  CreateProductPurchaseMutationVariables
> = gql`
  mutation createProductPurchase($productPurchase: CreateProductPurchaseInput!) {
    createProductPurchase(productPurchase: $productPurchase) {
      ok
      productPurchase {
        ...InputPurchase
      }
    }
  }
`;
