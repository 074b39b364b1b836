/*
 * Selects one entry of a field's production history, its commodity and yield; `FieldDetail`
 * spreads it by name.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type { ProductionHistoryFragment } from "@/collection/graphql/generated";

export const ProductionHistory: TypedDocumentNode<ProductionHistoryFragment> = gql`
  fragment ProductionHistory on ProductionHistory {
    id
    commodity {
      id
      name
    }
    yieldPerAcre
  }
`;
