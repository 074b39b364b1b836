import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetCurrentUserQuery,
  GetCurrentUserQueryVariables,
} from "@/collection/graphql/generated";

/** The signed-in person. Its cached answer is the one source of who is signed in. */
export const GET_CURRENT_USER: TypedDocumentNode<
  GetCurrentUserQuery,
  GetCurrentUserQueryVariables
> = gql`
  query getCurrentUser {
    currentUser @rest(type: "CurrentUser", path: "/users/me") {
      id
      created
      email
      enabled
      enterpriseId
      firstName
      icon
      isFinancial
      landingPage
      lastLogin
      lastName
      name
      notes
      phone
      policy
      role
      updated
      uuid
    }
  }
`;
