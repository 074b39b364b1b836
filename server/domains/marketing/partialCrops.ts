/*
 * Finds the commodities that grow on the farm in a year but have neither a marketing plan nor a
 * dismissal for it. The year's crops are grouped by commodity, settled groups are dropped, and
 * each group left is summed up with its acres, price, average yield and projected revenue. Acres
 * come from the given year alone, while the yield is averaged over crops of all years.
 */
import groupBy from "lodash-es/groupBy.js";
import { roundDecimal } from "@/lib/decimal";
import type { Records } from "../../records.ts";
import { getFuturesPrice } from "../../simulation/market/prices.ts";
import type { CropRecord, CropValues } from "../fields/cropRules.ts";
import { getYield } from "../fields/cropYields.ts";
import { acresOf, type FieldRecord } from "../fields/fieldRules.ts";
import type { Commodity } from "../fields/yields.ts";
import { getUsualMonth, marketOf } from "../prices/underlyings.ts";
import type { MarketedCropValues } from "./cropRecords.ts";

/**
 * Counts for its own year alone, so the same commodity is listed again the next year.
 */
export type Dismissal = { commodity: number; year: number };

/**
 * An acreage on the crop itself wins, even 0. The field is only looked up where there is none, and
 * must then exist.
 */
const acresOfCrop = (crop: CropRecord, records: Records) =>
  crop.acreage ?? acresOf(records.demand<FieldRecord>("Field", crop.field));

/** Over all years that the farm has weighed. */
const getAverageYield = (commodity: Commodity, records: Records) => {
  const harvests = records
    .related<CropValues>("Crop", "commodity", commodity.id)
    .flatMap((crop) => {
      const acres = acresOfCrop(crop, records);
      const harvest = getYield(crop, acres, commodity, records);
      // A yield kept in bushels can't be compared without the commodity's bushel size. Such crops,
      // partial harvests and yields that are missing or 0 all become an empty list, which flatMap
      // drops, so they don't pull the average down.
      const isComparable = harvest?.record.yieldStoredUnit !== "BUSHEL" || commodity.bushelSize;
      return (isComparable && !harvest?.isPartial() && harvest?.perAcre) || [];
    });
  // Without this, the division by 0 below would give NaN.
  if (!harvests.length) return null;
  // Each crop weighs the same, whatever its acres: 180 and 191 give 185.5.
  return roundDecimal(harvests.reduce((sum, one) => sum + one, 0) / harvests.length, 1);
};

/** A crop is irrigated where all of its fields are. */
export const isIrrigated = (fields: readonly (number | undefined)[], records: Records): boolean =>
  fields.length > 0 &&
  fields.every((id) => records.get<{ isIrrigated?: boolean }>("Field", id)?.isIrrigated === true);

/**
 * Expects at least one crop, all of the same commodity, since the first one speaks for the group.
 */
const describe = (crops: CropRecord[], year: number, records: Records) => {
  const commodity = records.demand<Commodity>("Commodity", crops[0].commodity);
  const market = marketOf(commodity.id, records);
  // Without a market the price is null, and the projected revenue with it. Otherwise 50 acres at
  // 180 a unit price of 4 bring 36000.
  const price = market ? getFuturesPrice(getUsualMonth(market, year)) : null;
  const acres = crops.reduce((sum, crop) => sum + acresOfCrop(crop, records), 0);
  const averageYield = getAverageYield(commodity, records);
  // Two crops on one field add to the acres twice, but name the field once.
  const fields = [...new Set(crops.map(({ field }) => field))];
  return {
    acresPlanted: roundDecimal(acres, 1),
    averageYield,
    commodity: commodity.id,
    currentMarketPrice: price,
    fields,
    irrigated: isIrrigated(fields, records),
    name: commodity.name,
    projectedRevenue: price && averageYield && roundDecimal(acres * averageYield * price, 2),
    year,
  };
};

/** Fallow and unknown land have ids below 0. */
const isSold = ({ commodity }: CropRecord) => Number(commodity) > 0;

/** What grows in a year, isn't planned to be sold yet and wasn't dismissed. */
export const listPartialCrops = (year: number, records: Records) => {
  const settled = [
    ...records.list<MarketedCropValues>("MarketedCrop", { year }),
    ...records.list<Dismissal>("DismissedCrop", { year }),
  ].map(({ commodity }) => commodity);
  const crops = records.list<CropValues>("Crop", { cropYear: year }).filter(isSold);
  return Object.values(groupBy(crops, "commodity"))
    .filter(([{ commodity }]) => !settled.includes(Number(commodity)))
    .map((group) => describe(group, year, records));
};
