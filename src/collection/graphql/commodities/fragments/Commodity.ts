/*
 * Defines the selection of fields with which a commodity is read and typed. Queries, mutations and
 * other fragments spread it by its name, Commodity.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type { CommodityFragment } from "@/collection/graphql/generated";

export const COMMODITY: TypedDocumentNode<CommodityFragment> = gql`
  fragment Commodity on Commodity {
    abbr
    bushelSize
    color
    defaultSeedApplyUnit
    defaultSeedPurchaseUnit
    defaultYieldUnit
    dryMoisture
    gddTbase
    gddTceil
    id
    isExchangeTraded
    isUsed
    marketSymbol
    name
    offersEnabled
    seedUnitType
  }
`;
