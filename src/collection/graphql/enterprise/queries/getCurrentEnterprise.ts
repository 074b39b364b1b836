import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetCurrentEnterpriseQuery,
  GetCurrentEnterpriseQueryVariables,
} from "@/collection/graphql/generated";
import { ENTERPRISE_FRAGMENT } from "../fragments/Enterprise";

/** The farm of the signed-in user. */
export const GET_CURRENT_ENTERPRISE: TypedDocumentNode<
  GetCurrentEnterpriseQuery,
  GetCurrentEnterpriseQueryVariables
> = gql`
  query getCurrentEnterprise {
    currentEnterprise {
      ...Enterprise
    }
  }
  ${ENTERPRISE_FRAGMENT}
`;
