/*
 * Changes the farm's record and asks for it back with the same fields as the query, so the cached
 * farm takes on the new values without another request.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  UpdateEnterpriseMutation,
  UpdateEnterpriseMutationVariables,
} from "@/collection/graphql/generated";
import { ENTERPRISE_FRAGMENT } from "../fragments/Enterprise";

export const UPDATE_ENTERPRISE: TypedDocumentNode<
  UpdateEnterpriseMutation,
  UpdateEnterpriseMutationVariables
> = gql`
  mutation updateEnterprise($enterprise: UpdateEnterpriseInput!) {
    updateEnterprise(enterprise: $enterprise) {
      ok
      enterprise {
        ...Enterprise
      }
    }
  }
  ${ENTERPRISE_FRAGMENT}
`;
