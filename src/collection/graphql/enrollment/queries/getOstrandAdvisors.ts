/*
 * Asks for the name, email and phone of all Ostrand advisors; it takes no variables and selects no
 * id.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetAllOstrandAdvisorsQuery,
  GetAllOstrandAdvisorsQueryVariables,
} from "@/collection/graphql/generated";

export const GET_OSTRAND_ADVISORS: TypedDocumentNode<
  GetAllOstrandAdvisorsQuery,
  GetAllOstrandAdvisorsQueryVariables
> = gql`
  query getAllOstrandAdvisors {
    getAllOstrandAdvisors {
      name
      email
      phone
    }
  }
`;
