/*
 * Asks for one product with all of `DetailedProduct`, the same fragment that `getProductFromCache`
 * looks for.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type { GetProductQuery, GetProductQueryVariables } from "@/collection/graphql/generated";

export const getProduct: TypedDocumentNode<GetProductQuery, GetProductQueryVariables> = gql`
  query getProduct($id: Int!) {
    product: getProduct(id: $id) {
      ...DetailedProduct
    }
  }
`;
