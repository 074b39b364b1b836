/*
 * Reads all notes over REST. A deletion refetches it by its operation name, so the two names must
 * stay the same.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type { GetAllNotesQuery, GetAllNotesQueryVariables } from "@/collection/graphql/generated";

export const getAllNotes: TypedDocumentNode<GetAllNotesQuery, GetAllNotesQueryVariables> = gql`
  query getAllNotes {
    notes: getAllNotes @rest(type: "Note", path: "/api/notes") {
      ...BasicNote
    }
  }
`;
