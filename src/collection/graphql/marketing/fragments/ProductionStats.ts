/*
 * Selects how much of a production is covered by cash, futures and options, and in total, each as
 * a percentage and a quantity.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type { ProductionStatsFragment } from "@/collection/graphql/generated";

export const PRODUCTION_STATS_FRAGMENT: TypedDocumentNode<ProductionStatsFragment> = gql`
  fragment ProductionStats on ProductionStatsCollection {
    cash {
      percentage
      quantity
    }
    futures {
      percentage
      quantity
    }
    options {
      percentage
      quantity
    }
    total {
      percentage
      quantity
    }
  }
`;
