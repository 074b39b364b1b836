/*
 * Writes a marketed crop for each commodity and year in which the farm has acres. What a commodity
 * has in common from year to year comes from habits; acreage and fields are gathered from the Crop
 * records of that year. Commodities and crops must therefore be there before plantMarketing runs.
 */
import type { CropValues } from "../domains/fields/cropRules.ts";
import type { MarketedCropValues } from "../domains/marketing/cropRecords.ts";
import type { Sample } from "./sample.ts";

/**
 * The part of a marketed crop that stays the same whatever the year. Costs stand either in the
 * itemized list, with productionCost null, or in productionCost, with the list empty; the flag
 * tells which.
 */
type Habit = Pick<
  MarketedCropValues,
  | "averageYield"
  | "harvestBasis"
  | "itemizedProductionCosts"
  | "productionCost"
  | "useItemizedProductionCosts"
>;

/** The costs are what such a crop has come to in the farm's books, where most of the land is its own. */
const habits: Record<string, Habit> = {
  Corn: {
    averageYield: 196,
    harvestBasis: -0.28,
    itemizedProductionCosts: [
      { category: "SEED", cost: 112, unit: "PER_ACRE" },
      { category: "FERTILIZER", cost: 140, unit: "PER_ACRE" },
      { category: "CHEMICAL", cost: 37, unit: "PER_ACRE" },
      { category: "LAND", cost: 45, unit: "PER_ACRE" },
      { category: "EQUIPMENT", cost: 96, unit: "PER_ACRE" },
      { category: "FUEL", cost: 24, unit: "PER_ACRE" },
      { category: "LABOR", cost: 24, unit: "PER_ACRE" },
      { category: "INSURANCE", cost: 11, unit: "PER_ACRE" },
    ],
    productionCost: null,
    useItemizedProductionCosts: true,
  },
  Soybeans: {
    averageYield: 57,
    harvestBasis: -0.55,
    itemizedProductionCosts: [],
    productionCost: 255,
    useItemizedProductionCosts: false,
  },
};

/** Plans for last year's crops and this year's, and an early one for next year's corn. Oats wait for theirs. */
export const plantMarketing = ({ records, day }: Sample) => {
  const thisYear = Number(day(0).slice(0, 4));
  const plan = (name: string, year: number) => {
    const [commodity] = records.list("Commodity", { name });
    const crops = records.list<CropValues>("Crop", { commodity: commodity.id, cropYear: year });
    // A crop without acreage counts as 0. A sum of 0 ends the plan here, so a year without planted
    // acres gets no record.
    const acres = crops.reduce((sum, { acreage }) => sum + (acreage ?? 0), 0);
    if (!acres) return;
    // Acres are kept to a tenth: 312.46 becomes 312.5. The Set names a field once even if two
    // crops of the year stand on it, and crops without a field add nothing. The last goal falls in
    // July of the following year.
    const values: MarketedCropValues = {
      ...habits[name],
      acresPlanted: Math.round(acres * 10) / 10,
      commodity: commodity.id,
      disableExchangePricing: false,
      fields: [...new Set(crops.flatMap(({ field }) => field ?? []))],
      goals: [
        { dueDate: `${year}-03-31`, targetPercentMarketed: 20 },
        { dueDate: `${year}-07-15`, targetPercentMarketed: 40 },
        { dueDate: `${year}-12-15`, targetPercentMarketed: 70 },
        { dueDate: `${year + 1}-07-15`, targetPercentMarketed: 100 },
      ],
      harvestPrice: null,
      name,
      productionCostUnit: "PER_ACRE",
      year,
    };
    records.create("MarketedCrop", values);
  };
  for (const year of [thisYear - 1, thisYear])
    for (const name of Object.keys(habits)) plan(name, year);
  plan("Corn", thisYear + 1);
};
