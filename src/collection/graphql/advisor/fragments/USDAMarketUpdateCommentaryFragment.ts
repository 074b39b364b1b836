/*
 * Selects the text and date of a market update, for getAdvisorCommentaries to spread by the
 * fragment's name.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type { USDAMarketUpdateCommentaryFragmentFragment } from "@/collection/graphql/generated";

export const USDAMarketUpdateCommentaryFragment: TypedDocumentNode<USDAMarketUpdateCommentaryFragmentFragment> = gql`
  fragment USDAMarketUpdateCommentaryFragment on USDAMarketUpdateCommentary {
    id
    content
    publishDate
  }
`;
