/*
 * Selects a group's id, by which the cache recognizes it, and its name.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type { FieldGroupFragment } from "@/collection/graphql/generated";

export const FieldGroup: TypedDocumentNode<FieldGroupFragment> = gql`
  fragment FieldGroup on FieldGroup {
    id
    name
  }
`;
