/*
 * Posts a new note over REST and reads it back as `note`, from where a save appends it to the
 * cached list.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  CreateNoteMutation,
  CreateNoteMutationVariables,
} from "@/collection/graphql/generated";

export const createNote: TypedDocumentNode<CreateNoteMutation, CreateNoteMutationVariables> = gql`
  mutation createNote($input: CreateNoteInput!) {
    note: createNote(input: $input) @rest(type: "Note", path: "/api/notes", method: "POST") {
      ...BasicNote
    }
  }
`;
