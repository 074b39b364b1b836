/*
 * Puts a changed note over REST and reads it back. The path takes its id from the input, so the
 * input must carry one.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  UpdateNoteMutation,
  UpdateNoteMutationVariables,
} from "@/collection/graphql/generated";

export const updateNote: TypedDocumentNode<UpdateNoteMutation, UpdateNoteMutationVariables> = gql`
  mutation updateNote($input: UpdateNoteInput!) {
    note: updateNote(input: $input) @rest(type: "Note", path: "/api/notes/{args.input.id}", method: "PUT") {
      ...BasicNote
    }
  }
`;
