import { gql, type TypedDocumentNode } from "@apollo/client";
import type { GetPersonQuery, GetPersonQueryVariables } from "@/collection/graphql/generated";

export const getPerson: TypedDocumentNode<GetPersonQuery, GetPersonQueryVariables> = gql`
  query getPerson($id: Int!) {
    person: getPerson(id: $id)
      @rest(type: "LegacyPerson", path: "/api/people/{args.id}") {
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
