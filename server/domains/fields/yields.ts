import type { Stored } from "../../records.ts";
import { Refusal } from "../../refusal.ts";

export type YieldUnit = "POUND" | "HUNDREDWEIGHT" | "TON" | "BUSHEL" | "KILOGRAM";

/** A yield as the user entered it. */
export type StoredYield = {
  yieldStoredAmount?: number | null;
  yieldStoredRate?: "PER_ACRE" | "TOTAL" | null;
  yieldStoredUnit?: YieldUnit | null;
};

export type Commodity = Stored<{
  name: string;
  bushelSize: number | null;
  defaultYieldUnit: YieldUnit;
}>;

const pounds = { POUND: 1, HUNDREDWEIGHT: 100, TON: 2000, KILOGRAM: 2.2046226 };

const poundsIn = (unit: YieldUnit, { bushelSize, name }: Commodity) => {
  if (unit !== "BUSHEL") return pounds[unit];
  if (!bushelSize) throw new Refusal(400, `${name} has no bushel weight`);
  return bushelSize;
};

const round = (amount: number) => Math.round(amount * 1e4) / 1e4;

/** Nobody can reckon with bushels of unknown weight: such a yield is told as it was entered. */
const usualUnitOf = ({ bushelSize, defaultYieldUnit }: Commodity, entered: YieldUnit) =>
  defaultYieldUnit === "BUSHEL" && !bushelSize ? entered : defaultYieldUnit;

/** The yield in the commodity's usual unit, or nothing when none was entered. */
export const computeYield = (
  { yieldStoredAmount: amount, yieldStoredRate: rate, yieldStoredUnit: unit }: StoredYield,
  acres: number,
  commodity: Commodity,
) => {
  if (amount === null || amount === undefined || !unit) return undefined;
  const usualUnit = usualUnitOf(commodity, unit);
  const factor =
    unit === usualUnit ? 1 : poundsIn(unit, commodity) / poundsIn(usualUnit, commodity);
  const entered = round(amount * factor);
  const known = { entered, unit: usualUnit };
  if (rate === "TOTAL") {
    return { ...known, perAcre: acres ? round((amount * factor) / acres) : null, total: entered };
  }
  return { ...known, perAcre: entered, total: round(amount * factor * acres) };
};
