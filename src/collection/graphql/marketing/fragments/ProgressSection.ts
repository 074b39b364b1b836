/*
 * Selects the three amounts that every section of a plan's progress has in common.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type { ProgressSectionFragment } from "@/collection/graphql/generated";

export const PROGRESS_SECTION_FRAGMENT: TypedDocumentNode<ProgressSectionFragment> = gql`
  fragment ProgressSection on ProgressSection {
    percentage
    quantity
    value
  }
`;
