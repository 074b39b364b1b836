/*
 * Selects just a field's acreage and its `id`, by which Apollo's cache identifies a record by
 * default.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type { FieldStatsFragmentFragment } from "@/collection/graphql/generated";

export const FieldStatsFragment: TypedDocumentNode<FieldStatsFragmentFragment> = gql`
  fragment FieldStatsFragment on Field {
    acreage
    id
  }
`;
