/*
 * Deletes a person over REST by the id in the path. The answer is read as a plain `ok`, not as a
 * person.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  DeletePersonMutation,
  DeletePersonMutationVariables,
} from "@/collection/graphql/generated";

export const deletePerson: TypedDocumentNode<DeletePersonMutation, DeletePersonMutationVariables> =
  gql`
  mutation deletePerson($id: Int!) {
    person: deletePerson(id: $id)
      @rest(path: "/api/people/{args.id}", method: "DELETE") {
      ok
    }
  }
`;
