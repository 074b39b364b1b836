/*
 * Saves marketing settings and gets the resulting config back in the selection that the query
 * uses, which lets watching screens follow without asking again.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  SetMarketingConfigMutation,
  SetMarketingConfigMutationVariables,
} from "@/collection/graphql/generated";
import { MARKETING_CONFIG_FRAGMENT } from "../fragments/MarketingConfig";

export const SET_MARKETING_CONFIG: TypedDocumentNode<
  SetMarketingConfigMutation,
  SetMarketingConfigMutationVariables
> = gql`
  mutation SetMarketingConfig($config: ConfigInput!) {
    setMarketingConfig(config: $config) {
      ok
      config {
        ...MarketingConfig
      }
    }
  }
  ${MARKETING_CONFIG_FRAGMENT}
`;
