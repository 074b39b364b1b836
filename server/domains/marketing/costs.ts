/*
 * Works out what a crop costs in total, per acre and per unit harvested, from its itemized costs
 * or its single figure.
 */
import type { ProductionCostUnit } from "@/collection/graphql/generated";
import { roundDecimal } from "@/lib/decimal";
import type { MarketedCropValues } from "./cropRecords.ts";

/** What it costs to grow the crop; null while nothing was entered. */
export const getProductionCosts = (crop: MarketedCropValues) => {
  const { acresPlanted: acres, averageYield, itemizedProductionCosts: items } = crop;
  const ofCrop = (cost: number, unit?: ProductionCostUnit | null) =>
    unit === "PER_ACRE" ? cost * acres : cost;
  const total = crop.useItemizedProductionCosts
    ? items.reduce((sum, { cost, unit }) => sum + ofCrop(cost, unit), 0)
    : ofCrop(crop.productionCost ?? 0, crop.productionCostUnit);
  // A total of zero counts as nothing entered.
  if (!total) return { perAcre: null, perUnit: null, total: null };
  // 600 per acre on 100 acres yielding 200 each is 60,000 over 20,000 units, or 3 per unit.
  const production = acres * averageYield;
  return {
    perAcre: acres ? roundDecimal(total / acres, 2) : null,
    perUnit: production ? roundDecimal(total / production, 4) : null,
    total: roundDecimal(total, 2),
  };
};
