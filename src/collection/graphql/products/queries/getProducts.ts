/*
 * Asks for several products at once. The ids' order is part of the cache key, so `useProductsById`
 * sorts them.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type { GetProductsQuery, GetProductsQueryVariables } from "@/collection/graphql/generated";

export const getProducts: TypedDocumentNode<GetProductsQuery, GetProductsQueryVariables> = gql`
  query getProducts($productIds: [Int]!) {
    products: getProducts(products: $productIds) {
      ...DetailedProduct
    }
  }
`;
