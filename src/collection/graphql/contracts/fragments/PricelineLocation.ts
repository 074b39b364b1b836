/*
 * Selects a delivery place of pricing lines by its id and public name.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type { PricelineLocationFragment } from "@/collection/graphql/generated";

export const PricelineLocation: TypedDocumentNode<PricelineLocationFragment> = gql`
  fragment PricelineLocation on PricelineLocation {
    id
    publicName
  }
`;
