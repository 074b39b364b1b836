/*
 * Selects a recommendation's text and date with the commodity it concerns; getAdvisorCommentaries
 * spreads it by the name inside the template.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type { ActiveRecommendationCommentaryFragmentFragment } from "@/collection/graphql/generated";

export const ActiveRecommendationCommentaryFragment: TypedDocumentNode<ActiveRecommendationCommentaryFragmentFragment> = gql`
  fragment ActiveRecommendationCommentaryFragment on ActiveRecommendationCommentary {
    id
    content
    publishDate
    commodity {
      id
      name
      ordinal
    }
  }
`;
