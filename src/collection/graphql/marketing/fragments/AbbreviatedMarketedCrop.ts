/*
 * Selects a plan's acreage, yield, harvest price and itemized costs, the part that the full
 * MarketedCrop fragment builds on. Commodity is spread by name only, so its definition has to be
 * supplied outside this template.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type { AbbreviatedMarketedCropFragment } from "@/collection/graphql/generated";

export const ABBREVIATED_MARKETED_CROP_FRAGMENT: TypedDocumentNode<AbbreviatedMarketedCropFragment> = gql`
  fragment AbbreviatedMarketedCrop on MarketedCrop {
    id
    acresPlanted
    averageYield
    commodity {
      ...Commodity
    }
    disableExchangePricing
    fields {
      id
      acreage
      name
    }
    harvestBasis
    harvestPrice
    irrigated
    isMissingFinancialData
    itemizedProductionCosts {
      category
      cost
      unit
    }
    name
    productionCost
    useItemizedProductionCosts
    year
  }
`;
