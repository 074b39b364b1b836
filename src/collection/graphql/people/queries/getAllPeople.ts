import { gql, type TypedDocumentNode } from "@apollo/client";
import type { GetAllPeopleQuery, GetAllPeopleQueryVariables } from "@/collection/graphql/generated";
import { LEGACY_PERSON } from "../fragments/LegacyPerson";

/** Everybody on the farm. */
export const getAllPeople: TypedDocumentNode<GetAllPeopleQuery, GetAllPeopleQueryVariables> = gql`
  query getAllPeople {
    people: getAllPeople
      @rest(type: "LegacyPerson", path: "/api/people") {
      fullName @client
      ...LegacyPerson
    }
  }
  ${LEGACY_PERSON}
`;
