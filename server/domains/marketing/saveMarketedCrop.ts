import { demandPresent, demandValid } from "../../refusal.ts";
import type { Visit } from "../../visit.ts";
import { isCropYear } from "../cropYear.ts";
import type { MarketedCropRecord, MarketedCropValues } from "./cropRecords.ts";

const blank = {
  disableExchangePricing: false,
  fields: [],
  harvestBasis: null,
  harvestPrice: null,
  itemizedProductionCosts: [],
  productionCost: null,
  productionCostUnit: null,
  useItemizedProductionCosts: false,
} satisfies Partial<MarketedCropValues>;

/** A common pace: a fifth before planting, all of it before the next harvest. */
const getUsualGoals = (year: number) => [
  { dueDate: `${year}-03-31`, targetPercentMarketed: 20 },
  { dueDate: `${year}-07-15`, targetPercentMarketed: 40 },
  { dueDate: `${year}-12-15`, targetPercentMarketed: 70 },
  { dueDate: `${year + 1}-07-15`, targetPercentMarketed: 100 },
];

const check = (crop: Partial<MarketedCropValues>, { records }: Visit) => {
  const costs = crop.itemizedProductionCosts ?? [];
  demandValid({
    acresPlanted: Number(crop.acresPlanted) > 0,
    averageYield: Number(crop.averageYield) > 0,
    commodityId: records.get("Commodity", crop.commodity) !== undefined,
    itemizedProductionCosts: costs.every(({ cost }) => cost >= 0),
    name: Boolean(crop.name?.trim()),
    productionCost: Number(crop.productionCost ?? 0) >= 0,
    year: isCropYear(crop.year),
  });
  demandPresent({ fields: crop.fields?.every((id) => records.get("Field", id)) ?? true });
};

/** Contracts of the crop are for its grain. */
const passOn = (values: Partial<MarketedCropValues>, before: MarketedCropRecord, visit: Visit) => {
  const { commodity = before.commodity, year = before.year } = values;
  if (commodity === before.commodity && year === before.year) return;
  for (const type of ["CashContract", "FuturesContract", "OptionsContract"]) {
    for (const { id } of visit.records.related(type, "marketedCrop", before.id)) {
      visit.records.update(type, id, { commodity, cropYear: year });
    }
  }
};

/** Checks and completes what is about to be stored of a marketing plan. */
export const saveMarketedCrop = (
  sent: Partial<MarketedCropValues>,
  visit: Visit,
  before?: MarketedCropRecord,
) => {
  const standing = before ?? { ...blank, goals: getUsualGoals(sent.year ?? 0) };
  // Lists and marks that were cleared are empty, not missing.
  const values = Object.fromEntries(
    Object.entries(sent).map(([key, value]) => [key, value ?? Object(blank)[key] ?? null]),
  );
  const crop = { ...standing, ...values };
  // A field may have gone since the plan was made.
  check({ ...crop, fields: sent.fields }, visit);
  if (before) passOn(values, before, visit);
  return before ? values : crop;
};
