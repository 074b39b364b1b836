/*
 * Names the fields of a note that reading, adding and changing have in common. Those documents
 * spread it by its name.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type { BasicNoteFragment } from "@/collection/graphql/generated";

export const BasicNote: TypedDocumentNode<BasicNoteFragment> = gql`
  fragment BasicNote on Note {
    created
    cropId
    date
    enterpriseId
    fieldId
    geometry
    id
    images
    notes
    people
    updated
  }
`;
