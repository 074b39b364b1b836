/*
 * Puts the full selection of a marketing plan together from smaller fragments and embeds their
 * definitions. The create and edit mutations and the query for a single plan all spread it, so a
 * mutation answers with the same plan fields that the query reads.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type { MarketedCropFragment } from "@/collection/graphql/generated";
import { ABBREVIATED_MARKETED_CROP_FRAGMENT } from "./AbbreviatedMarketedCrop";
import { BasicUnderlying } from "./BasicUnderlying";
import { MARKETED_CROP_GOAL_FRAGMENT } from "./MarketedCropGoal";
import { PRODUCTION_STATS_FRAGMENT } from "./ProductionStats";
import { PROGRESS_FRAGMENT } from "./Progress";

export const MARKETED_CROP_FRAGMENT: TypedDocumentNode<MarketedCropFragment> = gql`
  fragment MarketedCrop on MarketedCrop {
    ...AbbreviatedMarketedCrop
    activeUnderlying {
      priceTimestamp
      shortName
    }
    allowsSpeculativeContracts @client
    brokerageGainLoss
    currentMarketPrice
    deliveryLocationType
    deliveryRadius
    deliveryTargets {
      id
      name
    }
    goals {
      ...MarketedCropGoal
    }
    harvestMonth {
      expirationDate
    }
    productionCostPerAcre
    productionCostPerUnit
    productionCostUnit
    productionStats {
      ...ProductionStats
    }
    progress {
      ...Progress
    }
    totalProductionCost
    underlyings {
      ...BasicUnderlying
    }
  }
  ${ABBREVIATED_MARKETED_CROP_FRAGMENT}
  ${BasicUnderlying}
  ${MARKETED_CROP_GOAL_FRAGMENT}
  ${PRODUCTION_STATS_FRAGMENT}
  ${PROGRESS_FRAGMENT}
`;
