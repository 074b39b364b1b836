import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetIntegrationsQuery,
  GetIntegrationsQueryVariables,
} from "@/collection/graphql/generated";

/** The farm's connections. */
export const GET_INTEGRATIONS: TypedDocumentNode<
  GetIntegrationsQuery,
  GetIntegrationsQueryVariables
> = gql`
  query GetIntegrations {
    integrations: getIntegrations {
      id
      enabled
      name
      provider
      status
      type
    }
  }
`;
