/*
 * Prepares cash, futures and options contracts for storing. Each save function takes the sent
 * values and, for an edit, the record as it was, and returns only the values to store. Checks run
 * on the two merged, so an edit may send just a few fields and still be judged as a whole
 * contract. Cash contracts take extra steps, since their delivery days live partly in pricelines,
 * which are updated along the way, and their delivered quantity depends on scale tickets.
 */
import omit from "lodash-es/omit.js";
import pick from "lodash-es/pick.js";
import { demandValid, invalid } from "../../refusal.ts";
import { findMonth } from "../../simulation/market/months.ts";
import type { Visit } from "../../visit.ts";
import { isCropYear } from "../cropYear.ts";
import type { MarketedCropValues } from "../marketing/cropRecords.ts";
import {
  type CashRecord,
  type CashValues,
  type ContractValues,
  type FuturesRecord,
  type FuturesValues,
  followsDelivery,
  getDeliveryWindow,
  isDeliveredOn,
  type OptionsRecord,
  type OptionsValues,
  type PricelineValues,
} from "./contractRecords.ts";
import { enterDelivered } from "./delivered.ts";

/** Sent by older forms beside the quantity itself. */
type Sent<Values> = Partial<Values> & { quantityString?: string };
type SentCash = Sent<CashValues> & { quantityDelivered?: number | null };

type Checked = Partial<ContractValues & { contractType: string; cropYear: number | null }>;

/**
 * Zero is an amount; null, a missing value and NaN are not.
 */
const isAmount = (value: unknown) => typeof value === "number" && value >= 0;

/**
 * `contract` is the merged record, not just what was sent. If the stored quantity is null and only
 * the notes change, both sides are equal and the edit passes; a new contract has no `before` and
 * needs a real quantity.
 */
const check = (contract: Checked, before?: Checked) => {
  const { contractStatus, contractType, cropYear, quantity, underlying } = contract;
  demandValid({
    contractStatus: Boolean(contractStatus),
    contractType: Boolean(contractType),
    cropYear: !cropYear || isCropYear(cropYear),
    // One that nobody changes doesn't keep the rest from being changed.
    quantity: isAmount(quantity) || (before !== undefined && quantity === before.quantity),
    underlying: !underlying || findMonth(underlying) !== undefined,
  });
};

/** A contract of a marketed crop is for that crop's grain. */
const withCrop = <Values extends Pick<ContractValues, "marketedCrop">>(
  values: Values,
  { records }: Visit,
) => {
  if (!values.marketedCrop) return values;
  const crop = records.get<MarketedCropValues>("MarketedCrop", values.marketedCrop);
  if (!crop) throw invalid({ marketedCropId: "gone" });
  // The crop's commodity and year come last and win over any that were sent with it.
  return { ...values, commodity: crop.commodity, cropYear: crop.year };
};

const blank = { contractStatus: "OPEN", enabled: true } as const;

/** What the farm may change of a contract that came from its buyer. */
const ownOfFarm = ["enabled", "marketedCrop", "notes"] as const;

/**
 * The lines tell when a contract is delivered. Whoever gives it other days moves the lines that had its own;
 * days that the other lines would contradict are refused. Gives what there is to store.
 */
const moveDelivery = (sent: SentCash, { records }: Visit, before: CashRecord) => {
  // Read before any line is touched, because the window depends on the lines.
  const told = getDeliveryWindow(before, records);
  // Only a day that wasn't sent falls back to the present one. With October 1 to 31 in force and
  // just an end of November 15 sent, the start stays October 1. A null is taken as sent.
  const { deliveryEndDate = told.end, deliveryStartDate = told.start } = sent;
  const isLeft = deliveryEndDate === told.end && deliveryStartDate === told.start;
  if (isLeft) return omit(sent, ["deliveryEndDate", "deliveryStartDate"]);
  const days = { deliveryEndDate, deliveryStartDate };
  const lines = records.related<PricelineValues>("Priceline", "contractId", before.id);
  // Built from the contract as it was, so lines are matched against the old days and not the new
  // ones.
  const follows = followsDelivery(before);
  for (const line of lines) {
    if (follows(line)) records.update("Priceline", line.id, days);
    else if (isDeliveredOn(line, days))
      records.update("Priceline", line.id, { keepsDelivery: true });
  }
  // Read again after the updates, with the new days laid over the old contract. If a line that
  // didn't follow still holds the window's end at December 15 while November 30 was sent, the days
  // differ and the save is refused.
  const { end, start } = getDeliveryWindow({ ...before, ...days }, records);
  if (start !== deliveryStartDate) throw invalid({ deliveryStartDate: "lines" });
  if (end !== deliveryEndDate) throw invalid({ deliveryEndDate: "lines" });
  return { ...sent, ...days };
};

export const saveCash = (sent: SentCash, visit: Visit, before?: CashRecord) => {
  // Other fields sent for a partner's contract are dropped without an error, and the checks below
  // are skipped.
  if (before?.dataSource === "PARTNER") return withCrop(pick(sent, ownOfFarm), visit);
  const { quantityDelivered, quantityString, ...told } = before
    ? moveDelivery(sent, visit, before)
    : sent;
  const { quantityCanceled: canceled } = told;
  // `quantityDelivered` isn't stored itself; `enterDelivered` turns it into the fields that are
  // counted beside the tickets. Left undefined it changes nothing, while null takes back what was
  // entered.
  const given = {
    ...told,
    ...(quantityDelivered !== undefined &&
      enterDelivered(quantityDelivered, visit.records, before)),
  };
  // A basis that isn't sent again is gone.
  const standing = before ? { basis: null } : { ...blank, dataSource: "USER" as const };
  const buyer = given.buyer && { buyer: given.buyer.trim() };
  // Later spreads win: defaults give way to sent values, and the trimmed buyer replaces the one
  // sent.
  const values = withCrop({ ...standing, ...given, ...buyer }, visit);
  const contract = { ...before, ...values };
  check(contract, before);
  demandValid({
    commodityId: visit.records.get("Commodity", contract.commodity) !== undefined,
    quantityCanceled: isAmount(canceled ?? 0) || canceled === before?.quantityCanceled,
    quantityDelivered: isAmount(quantityDelivered ?? 0),
  });
  // The merged `contract` served the checks only; what is handed back are the changes.
  return values;
};

/**
 * Futures and options share this path. The marketed crop is required of the merged record, so an
 * edit needn't send it again, but one that clears it is refused.
 */
const saveOfCrop = <Values extends Partial<ContractValues & { contractType: string }>>(
  sent: Values,
  visit: Visit,
  before?: Values,
) => {
  const values = withCrop({ ...(!before && blank), ...sent }, visit);
  const contract = { ...before, ...values };
  check(contract, before);
  demandValid({ marketedCropId: Boolean(contract.marketedCrop) });
  return values;
};

export const saveFutures = (
  { quantityString, ...sent }: Sent<FuturesValues>,
  visit: Visit,
  before?: FuturesRecord,
) => saveOfCrop(sent, visit, before);

/**
 * `currentMarketPremium` and `quantityString` are taken out here so that they don't get stored
 * with the rest.
 */
export const saveOptions = (
  {
    currentMarketPremium,
    quantityString,
    ...sent
  }: Sent<OptionsValues> & { currentMarketPremium?: number },
  visit: Visit,
  before?: OptionsRecord,
) => saveOfCrop(sent, visit, before);
