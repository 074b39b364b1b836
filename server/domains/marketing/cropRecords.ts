/*
 * Describes a stored marketing plan: what is grown, at what cost, and which share should be
 * marketed by when.
 */
import type { ProductionCostCategory, ProductionCostUnit } from "@/collection/graphql/generated";
import type { Stored } from "../../records.ts";

interface Goal {
  dueDate: string;
  targetPercentMarketed: number;
}

/** A marketing plan as it is kept. Its position follows from its contracts and the market. */
export type MarketedCropValues = {
  acresPlanted: number;
  averageYield: number;
  commodity: number;
  disableExchangePricing: boolean;
  fields: number[];
  goals: Goal[];
  harvestBasis: number | null;
  harvestPrice: number | null;
  /**
   * Counts towards the costs while useItemizedProductionCosts is set; otherwise productionCost
   * does, and these entries are ignored.
   */
  itemizedProductionCosts: {
    category: ProductionCostCategory | null;
    cost: number;
    unit: ProductionCostUnit;
  }[];
  name: string;
  productionCost: number | null;
  productionCostUnit: ProductionCostUnit | null;
  useItemizedProductionCosts: boolean;
  year: number;
};

export type MarketedCropRecord = Stored<MarketedCropValues>;
