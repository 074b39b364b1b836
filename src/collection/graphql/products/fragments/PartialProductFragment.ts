/*
 * Selects a product's basic fields; documents spread it as `Product`, not by the constant's name.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type { ProductFragment } from "@/collection/graphql/generated";

export const PartialProductFragment: TypedDocumentNode<ProductFragment> = gql`
  fragment Product on BaseProduct {
    id
    name
    type
    unitType
    __typename
  }
`;
