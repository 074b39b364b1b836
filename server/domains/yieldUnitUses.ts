import type { Records, StoredRecord } from "../records.ts";
import type { LeaseValues } from "./agreements/agreementRecords.ts";
import { contractTypes } from "./contracts/contractRecords.ts";
import type { FieldValues } from "./fields/fieldRules.ts";

const unitNames: Record<string, string> = {
  BUSHEL: "bushels",
  HUNDREDWEIGHT: "hundredweight",
  KILOGRAM: "kilograms",
  POUND: "pounds",
  TON: "tons",
};

/** What tells amounts of the commodity without naming their unit: it is the commodity's own. */
const listUses = ({ id, marketSymbol }: StoredRecord, records: Records) => {
  const isNamedBy = (type: string) => records.related(type, "commodity", id).length > 0;
  const isOf = ({ commodity }: { commodity?: number | null }) => commodity === id;
  const uses = {
    "exchange prices": Boolean(marketSymbol),
    "marketing plans": isNamedBy("MarketedCrop"),
    contracts: contractTypes.some(isNamedBy),
    "lease terms": records
      .list<LeaseValues>("LeaseAgreement")
      .some(({ terms }) => terms.some((term) => term.yieldTrigger && isOf(term))),
    "yield histories": records
      .list<FieldValues>("Field")
      .some(({ productionHistory }) => productionHistory?.some(isOf)),
    "yield maps": records
      .related("Crop", "commodity", id)
      .some((crop) => records.related("FieldLayer", "crop", crop.id).length > 0),
  };
  return Object.entries(uses).flatMap(([name, isUse]) => (isUse ? name : []));
};

const names = new Intl.ListFormat("en-US");

/**
 * Why the commodity has to keep its yield unit, if it has to: tons would become pounds at the price of a ton.
 * Yields that were entered and loads have units of their own.
 */
export const explainYieldUnit = (commodity: StoredRecord, records: Records): string | undefined => {
  const uses = listUses(commodity, records);
  if (!uses.length) return undefined;
  const unit = unitNames[String(commodity.defaultYieldUnit)];
  return `Its ${names.format(uses)} are in ${unit}, so this unit can't change.`;
};
