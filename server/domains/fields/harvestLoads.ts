/*
 * Derives a crop's total yield from the loads that left its field. The loads are put in order, the
 * last run of a single commodity is picked, and its weights are summed in pounds before the sum is
 * turned into the commodity's usual unit.
 */
import sortBy from "lodash-es/sortBy.js";
import sumBy from "lodash-es/sumBy.js";
import takeRightWhile from "lodash-es/takeRightWhile.js";
import { Convert } from "@/lib/conversion";
import type { Records } from "../../records.ts";
import { inventoryNodeOf } from "../inventoryNode.ts";
import { legacyUnits } from "../legacyUnits.ts";
import type { Commodity, StoredYield } from "./yields.ts";

type Load = { amount: number; amountUnit: string };
type HarvestLoad = Load & { commodityId: number; date: string };

export const poundsOf = ({ amount, amountUnit: unit }: Load, { bushelSize }: Commodity) => {
  if (unit === "bu") return amount * Convert.toBushelSize(bushelSize);
  // The older units know ounces of liquids alone.
  if (unit === "oz") return amount / 16;
  // A unit that isn't among the known weights counts as pounds, at a rate of 1.
  const weight = legacyUnits.find(({ id, type }) => type === "weight" && id === unit);
  return amount * (weight?.conversion_rate ?? 1);
};

/** What has left a crop's field since it last bore another grain; nothing before the first load. */
export const getHarvest = (
  { id }: { id: number },
  commodity: Commodity,
  records: Records,
): StoredYield => {
  const loads = sortBy(records.related<HarvestLoad>("Load", "sourceId", inventoryNodeOf(id)), [
    "date",
    "id",
  ]);
  const latest = loads.at(-1)?.commodityId;
  // Loads of corn, soybeans, corn, corn keep just the last two. The id settles the order within a
  // day.
  const own = takeRightWhile(loads, ({ commodityId }) => commodityId === latest);
  const pounds = sumBy(own, (load) => poundsOf(load, commodity));
  // No loads sum to 0, so no yield is told.
  if (!pounds) return {};
  const isInBushels = commodity.defaultYieldUnit === "BUSHEL";
  return {
    yieldStoredAmount: isInBushels ? Convert.to("bu", pounds, commodity.bushelSize) : pounds,
    yieldStoredRate: "TOTAL",
    yieldStoredUnit: isInBushels ? "BUSHEL" : "POUND",
  };
};
