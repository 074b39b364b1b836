/*
 * Posts a new person over REST and reads back the stored one, with its id. The fragment's
 * definition is embedded at the end, where the spread finds it.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  CreatePersonMutation,
  CreatePersonMutationVariables,
} from "@/collection/graphql/generated";
import { LEGACY_PERSON } from "../fragments/LegacyPerson";

export const createPerson: TypedDocumentNode<CreatePersonMutation, CreatePersonMutationVariables> =
  gql`
  mutation createPerson($input: CreatePersonInput!) {
    person: createPerson(input: $input)
      @rest(type: "LegacyPerson", path: "/api/people", method: "POST") {
      ...LegacyPerson
    }
  }
  ${LEGACY_PERSON}
`;
