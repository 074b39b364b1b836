import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetDashboardMarketedCropsQuery,
  GetDashboardMarketedCropsQueryVariables,
} from "@/collection/graphql/generated";

/** The crops of a year with a marketing plan, and those that grow without one. */
export const GET_DASHBOARD_MARKETED_CROPS: TypedDocumentNode<
  GetDashboardMarketedCropsQuery,
  GetDashboardMarketedCropsQueryVariables
> = gql`
  query getDashboardMarketedCrops($year: Int!) {
    marketedCrops: getAllMarketedCrops(year: $year)
      @requiresPermission(feature: "marketing", actions: ["read"]) {
      id
      allowsSpeculativeContracts @client
      commodity {
        id
        abbr
        color
        isExchangeTraded
        name
      }
      name
      year
    }
    partialMarketedCrops: getPartialMarketedCrops(year: $year)
      @requiresPermission(feature: "marketing", actions: ["read"]) {
      acresPlanted
      averageYield
      commodity {
        ...Commodity
      }
      currentMarketPrice
      fields {
        id
        acreage
        name
      }
      irrigated
      name
      projectedRevenue
      year
    }
  }
`;
