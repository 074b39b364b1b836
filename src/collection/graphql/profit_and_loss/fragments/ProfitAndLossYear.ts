import { gql, type TypedDocumentNode } from "@apollo/client";
import type { ProfitAndLossYearFragment } from "@/collection/graphql/generated";
import { OTHER_EXPENSE_REVENUE_FRAGMENT } from "./OtherExpenseOrRevenue";

/** Everything that the page of a crop year shows. */
export const PROFIT_AND_LOSS_YEAR: TypedDocumentNode<ProfitAndLossYearFragment> = gql`
  fragment ProfitAndLossYear on ProfitAndLossYear {
    acreage
    costPerAcre
    costTotal
    cropYear
    profitPerAcre
    profitTotal
    revenuePerAcre
    revenueTotal
    commodityCrops {
      ...ProfitAndLossCrop
    }
    otherExpenses {
      ...OtherExpenseOrRevenue
    }
    otherRevenue {
      ...OtherExpenseOrRevenue
    }
  }

  fragment ProfitAndLossCrop on ProfitAndLossCommodityCrop {
    acreage
    costPerAcre
    costPerUnit
    costTotal
    cropYear
    growerYieldPerAcre
    growerYieldTotal
    name
    profitPerAcre
    profitPerUnit
    profitTotal
    revenuePerAcre
    revenuePerUnit
    revenueTotal
    yieldPerAcre
    yieldTotal
    commodity {
      ...Commodity
    }
    expenses {
      costPerAcre
      costPerUnit
      costTotal
      categories {
        id
        costPerAcre
        costPercentOfTotal
        costPerUnit
        costTotal
        name
      }
    }
    fieldCrops {
      ...ProfitAndLossField
    }
    marketedCrop {
      id
    }
    revenue {
      revenuePerAcre
      revenuePerUnit
      revenueTotal
      categories {
        id
        name
        revenuePerAcre
        revenuePercentOfTotal
        revenuePerUnit
        revenueTotal
      }
    }
  }

  fragment ProfitAndLossField on ProfitAndLossFieldCrop {
    id
    acreage
    costPerAcre
    costPerUnit
    costTotal
    growerYieldPerAcre
    growerYieldTotal
    profitPerAcre
    profitPerUnit
    profitTotal
    revenuePerAcre
    revenuePerUnit
    revenueTotal
    yieldPerAcre
    yieldTotal
    yieldStoredAmount
    yieldStoredRate
    yieldStoredUnit
    yieldUnit
    field {
      id
      group {
        id
        name
      }
      name
    }
  }
  ${OTHER_EXPENSE_REVENUE_FRAGMENT}
`;
