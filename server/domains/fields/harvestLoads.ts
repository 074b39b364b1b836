import sumBy from "lodash-es/sumBy.js";
import { Convert } from "@/lib/conversion";
import type { Records } from "../../records.ts";
import { inventoryNodeOf } from "../inventoryNode.ts";
import { legacyUnits } from "../legacyUnits.ts";
import type { Commodity, StoredYield } from "./yields.ts";

type Load = { amount: number; amountUnit: string };

export const poundsOf = ({ amount, amountUnit: unit }: Load, { bushelSize }: Commodity) => {
  if (unit === "bu") return amount * Convert.toBushelSize(bushelSize);
  // The older units know ounces of liquids alone.
  if (unit === "oz") return amount / 16;
  const weight = legacyUnits.find(({ id, type }) => type === "weight" && id === unit);
  return amount * (weight?.conversion_rate ?? 1);
};

/** What has left a crop's field; nothing before the first load. */
export const getHarvest = (
  { id }: { id: number },
  commodity: Commodity,
  records: Records,
): StoredYield => {
  const loads = records.related<Load>("Load", "sourceId", inventoryNodeOf(id));
  const pounds = sumBy(loads, (load) => poundsOf(load, commodity));
  if (!pounds) return {};
  const isInBushels = commodity.defaultYieldUnit === "BUSHEL";
  return {
    yieldStoredAmount: isInBushels ? Convert.to("bu", pounds, commodity.bushelSize) : pounds,
    yieldStoredRate: "TOTAL",
    yieldStoredUnit: isInBushels ? "BUSHEL" : "POUND",
  };
};
