/*
 * Selects the text and date of a daily flash, for getAdvisorCommentaries to spread by the
 * fragment's name.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type { DailyFlashCommentaryFragmentFragment } from "@/collection/graphql/generated";

export const DailyFlashCommentaryFragment: TypedDocumentNode<DailyFlashCommentaryFragmentFragment> = gql`
  fragment DailyFlashCommentaryFragment on DailyFlashCommentary {
    id
    content
    publishDate
  }
`;
