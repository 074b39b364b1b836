/*
 * Selects a commentary that has a title and files of its own, besides the text and date its
 * siblings share.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type { OtherCommentaryFragmentFragment } from "@/collection/graphql/generated";

export const OtherCommentaryFragment: TypedDocumentNode<OtherCommentaryFragmentFragment> = gql`
  fragment OtherCommentaryFragment on OtherCommentary {
    id
    content
    publishDate
    assets {
      filepickerId
      type
      url
    }
    title
  }
`;
