/*
 * Deletes a note over REST by the id in the path, and reads no more than an id from the answer.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  DeleteNoteMutation,
  DeleteNoteMutationVariables,
} from "@/collection/graphql/generated";

export const deleteNote: TypedDocumentNode<DeleteNoteMutation, DeleteNoteMutationVariables> = gql`
  mutation deleteNote($id: Int!) {
    note: deleteNote(id: $id) @rest(type: "Note", path: "/api/notes/{args.id}", method: "DELETE") {
      id
    }
  }
`;
