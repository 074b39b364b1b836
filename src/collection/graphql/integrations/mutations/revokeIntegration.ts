/*
 * Mutation that revokes an integration by id; it answers only ok, so changed connection values
 * have to come from a later query.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  RevokeIntegrationMutation,
  RevokeIntegrationMutationVariables,
} from "@/collection/graphql/generated";

export const REVOKE_INTEGRATION: TypedDocumentNode<
  RevokeIntegrationMutation,
  RevokeIntegrationMutationVariables
> = gql`
  mutation RevokeIntegration($id: String!) {
    revokeIntegration(id: $id) {
      ok
    }
  }
`;
