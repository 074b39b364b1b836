/*
 * Selects a plan's progress by section, each built on ProgressSection. The extras differ: hedged
 * has valuePerUnitMin where the others have valuePerUnit, only marketed has an overall profit, and
 * total has no profit fields at all.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type { ProgressFragment } from "@/collection/graphql/generated";
import { PROGRESS_SECTION_FRAGMENT } from "./ProgressSection";

export const PROGRESS_FRAGMENT: TypedDocumentNode<ProgressFragment> = gql`
  fragment Progress on Progress {
    sold {
      ...ProgressSection
      profitPerAcre
      profitPerUnit
      valuePerUnit
    }
    hedged {
      ...ProgressSection
      profitPerAcre
      profitPerUnit
      valuePerUnitMin
    }
    unprotected {
      ...ProgressSection
      profitPerAcre
      profitPerUnit
      valuePerUnit
    }
    marketed {
      ...ProgressSection
      profit
      profitPerAcre
      profitPerUnit
      valuePerUnit
    }
    total {
      ...ProgressSection
      valuePerUnit
      __typename
    }
  }
  ${PROGRESS_SECTION_FRAGMENT}
`;
