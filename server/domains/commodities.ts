/*
 * Checks and stores commodities, and answers which of them are in use. A save lays the sent values
 * over the stored record, has every rule judge the result, and throws the failures together, keyed
 * by field, before anything is returned for storing. The list and the isUsed field share one test,
 * so they can't disagree.
 */
import { commodityColors } from "@/lib/colors/commodityColors";
import type { Domain } from "../domain.ts";
import { readEnumerations } from "../graphql/schema.ts";
import type { Records, StoredRecord } from "../records.ts";
import { invalid } from "../refusal.ts";
import type { Visit } from "../visit.ts";
import { explainYieldUnit } from "./yieldUnitUses.ts";

const isOneOf = (enumeration: string, value: unknown) =>
  readEnumerations()
    .find(({ name }) => name === enumeration)
    ?.values.some(({ data }) => data === value) ?? false;

const isMissing = (value: unknown) => value === null || value === undefined || value === "";
/**
 * Strings fail here, even "5", since Number.isInteger converts nothing. A floor that is NaN fails
 * every value.
 */
const isWholeAbove = (value: unknown, floor: number) =>
  Number.isInteger(value) && Number(value) > floor;
const nameOf = ({ name }: Record<string, unknown>) => String(name).trim().toLowerCase();

const findErrors = (
  values: Record<string, unknown>,
  records: Records,
  before?: StoredRecord,
): Record<string, string> => {
  // On an edit the record itself is left out, or it would clash with its own name.
  const others = records.list("Commodity").filter(({ id }) => id !== before?.id);
  const seedUnits = values.seedUnitType === "COUNT" ? "SeedCountUnit" : "WeightUnit";
  const isSeedUnit = (unit: unknown) => isMissing(unit) || isOneOf(seedUnits, unit);
  const { gddTbase: floor, gddTceil: ceiling, dryMoisture: moisture } = values;
  const rules: Record<string, boolean> = {
    name: nameOf(values) !== "" && !others.some((other) => nameOf(other) === nameOf(values)),
    abbr: /^\S{1,3}$/.test(String(values.abbr)),
    color: commodityColors.some((color) => color === values.color),
    // The amounts of all its seeds are told in such units.
    seedUnitType:
      isOneOf("SeedProductUnitType", values.seedUnitType) &&
      (!before || values.seedUnitType === before.seedUnitType),
    defaultSeedApplyUnit: isSeedUnit(values.defaultSeedApplyUnit),
    defaultSeedPurchaseUnit: isSeedUnit(values.defaultSeedPurchaseUnit),
    defaultYieldUnit: isOneOf("CommodityCustomaryUnit", values.defaultYieldUnit),
    bushelSize: isWholeAbove(values.bushelSize, 0),
    gddTbase: isMissing(floor) ? isMissing(ceiling) : isWholeAbove(floor, 0),
    gddTceil: isMissing(ceiling) || isWholeAbove(ceiling, Number(floor)),
    dryMoisture: isMissing(moisture) || (Number(moisture) >= 0 && Number(moisture) <= 100),
  };
  const wrong = Object.keys(rules).filter((field) => !rules[field]);
  const isNewUnit = before && values.defaultYieldUnit !== before.defaultYieldUnit;
  // Spread last below, so for the same field this reason replaces a plain "invalid".
  const reason = isNewUnit && explainYieldUnit(before, records);
  return {
    ...Object.fromEntries(wrong.map((field) => [field, "invalid"])),
    ...(reason && { defaultYieldUnit: reason }),
  };
};

const isGrown = ({ id, isUsed }: StoredRecord, { records }: Visit) =>
  isUsed === true || records.related("Crop", "commodity", id).length > 0;

export const commodities: Domain = {
  rights: { read: "everybody", write: "commodities", delete: "commodities" },
  records: {
    Commodity: {
      save: (values, { records }, before) => {
        // A partial edit is judged together with what is stored: a new gddTbase of 50 over a
        // stored gddTceil of 40 marks gddTceil as invalid.
        const complete = { ...before, ...values };
        const errors = findErrors(complete, records, before);
        if (Object.keys(errors).length) throw invalid(errors);
        const standing = { isExchangeTraded: false, marketSymbol: null, offersEnabled: false };
        // The order matters: the standing values only fill gaps, while isUsed is set whatever was
        // sent.
        return { ...standing, ...complete, isUsed: true };
      },
    },
  },
  resolvers: {
    Query: {
      // Asking for all adds commodities that aren't grown, but archived ones stay out even then.
      getCommodities: (_, { all }, visit) =>
        visit.records
          .list("Commodity")
          .filter((commodity) => !commodity.isArchived && (all || isGrown(commodity, visit))),
    },
    Commodity: {
      isUsed: (commodity, _, visit) => isGrown(commodity, visit),
    },
  },
};
