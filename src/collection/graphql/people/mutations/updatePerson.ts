import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  UpdatePersonMutation,
  UpdatePersonMutationVariables,
} from "@/collection/graphql/generated";

export const updatePerson: TypedDocumentNode<UpdatePersonMutation, UpdatePersonMutationVariables> =
  gql`
  mutation updatePerson($input: UpdatePersonInput!) {
    person: updatePerson(input: $input)
      @rest(type: "LegacyPerson", path: "/api/people/{args.input.id}", method: "PUT") {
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
