/*
 * Reads the marketing settings. It takes no variables and shares its selection with the mutation
 * that saves them, whose answer keeps it current.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetMarketingConfigQuery,
  GetMarketingConfigQueryVariables,
} from "@/collection/graphql/generated";
import { MARKETING_CONFIG_FRAGMENT } from "../fragments/MarketingConfig";

export const GET_MARKETING_CONFIG: TypedDocumentNode<
  GetMarketingConfigQuery,
  GetMarketingConfigQueryVariables
> = gql`
  query getMarketingConfig {
    marketingConfig: getMarketingConfig {
      ...MarketingConfig
    }
  }
  ${MARKETING_CONFIG_FRAGMENT}
`;
