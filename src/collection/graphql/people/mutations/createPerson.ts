import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  CreatePersonMutation,
  CreatePersonMutationVariables,
} from "@/collection/graphql/generated";

export const createPerson: TypedDocumentNode<CreatePersonMutation, CreatePersonMutationVariables> =
  gql`
  mutation createPerson($input: CreatePersonInput!) {
    person: createPerson(input: $input)
      @rest(type: "LegacyPerson", path: "/api/people", method: "POST") {
      id
      created
      email
      enabled
      enterpriseId
      firstName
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
