/*
 * Reads one note over REST. A deletion writes null as its cached answer, so `note` can be empty
 * for a known id.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type { GetNoteByIdQuery, GetNoteByIdQueryVariables } from "@/collection/graphql/generated";

export const getNoteById: TypedDocumentNode<GetNoteByIdQuery, GetNoteByIdQueryVariables> = gql`
  query getNoteById($id: Int!) {
    note: getNoteById(id: $id) @rest(type: "Note", path: "/api/notes/{args.id}") {
      ...BasicNote
    }
  }
`;
