/*
 * Asks the REST endpoint for one person by id; `fullName` isn't sent but computed by the
 * `LegacyPerson` policy from the first and last name.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type { GetPersonQuery, GetPersonQueryVariables } from "@/collection/graphql/generated";
import { LEGACY_PERSON } from "../fragments/LegacyPerson";

export const getPerson: TypedDocumentNode<GetPersonQuery, GetPersonQueryVariables> = gql`
  query getPerson($id: Int!) {
    person: getPerson(id: $id)
      @rest(type: "LegacyPerson", path: "/api/people/{args.id}") {
      fullName @client
      ...LegacyPerson
    }
  }
  ${LEGACY_PERSON}
`;
