/*
 * Puts a changed person over REST and reads the result back through the embedded fragment. The
 * path takes its id from the input, so the input must carry it.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  UpdatePersonMutation,
  UpdatePersonMutationVariables,
} from "@/collection/graphql/generated";
import { LEGACY_PERSON } from "../fragments/LegacyPerson";

export const updatePerson: TypedDocumentNode<UpdatePersonMutation, UpdatePersonMutationVariables> =
  gql`
  mutation updatePerson($input: UpdatePersonInput!) {
    person: updatePerson(input: $input)
      @rest(type: "LegacyPerson", path: "/api/people/{args.input.id}", method: "PUT") {
      ...LegacyPerson
    }
  }
  ${LEGACY_PERSON}
`;
