import { gql, type TypedDocumentNode } from "@apollo/client";
import type { GetAllPeopleQuery, GetAllPeopleQueryVariables } from "@/collection/graphql/generated";

/** Everybody on the farm. */
export const getAllPeople: TypedDocumentNode<GetAllPeopleQuery, GetAllPeopleQueryVariables> = gql`
  query getAllPeople {
    people: getAllPeople
      @rest(type: "LegacyPerson", path: "/api/people") {
      id
      created
      email
      enabled
      enterpriseId
      firstName
      fullName @client
      icon
      isArchived
      isFinancial
      landingPage
      lastLogin
      lastName
      name
      notes
      phone
      role
      updated
    }
  }
`;
