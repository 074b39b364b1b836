/*
 * Selects the settings for auto hedging, local prices and top bids. The query and the mutation
 * share it, so a saved config comes back with what the query reads. Only County's definition is
 * embedded.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type { MarketingConfigFragment } from "@/collection/graphql/generated";
import { COUNTY_FRAGMENT } from "../../prices/fragments/County";

export const MARKETING_CONFIG_FRAGMENT: TypedDocumentNode<MarketingConfigFragment> = gql`
  fragment MarketingConfig on Config {
    autoHedge {
      allowEnrollment
    }
    localPrices {
      bidType
      commodity {
        ...Commodity
      }
      counties {
        ...County
      }
    }
    topBids {
      bidType
      buyers {
        id
        name
      }
      enterpriseCountyHasBids
      sourceType
    }
  }
  ${COUNTY_FRAGMENT}
`;
