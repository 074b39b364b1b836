import mapValues from "lodash-es/mapValues.js";
import pick from "lodash-es/pick.js";
import pickBy from "lodash-es/pickBy.js";
import { fromDay, today } from "../../calendar.ts";
import type { Records } from "../../records.ts";
import { demandValid, invalid, Refusal } from "../../refusal.ts";
import { findMonth } from "../../simulation/market/months.ts";
import type { Visit } from "../../visit.ts";
import { priceLine } from "./cashPrices.ts";
import {
  type CashValues,
  isDeliveredOn,
  type PricelineRecord,
  type PricelineValues,
} from "./contractRecords.ts";

/** Locations travel as texts, and days as moments. */
type Sent = Partial<Omit<PricelineValues, "deliveryLocation">> & {
  deliveryLocation?: number | string | null;
};

/** Delivery is on the day that a moment's first ten characters name. */
const readValues = (sent: Sent) => {
  const { deliveryEndDate: end, deliveryLocation: location, deliveryStartDate: start } = sent;
  return {
    ...sent,
    ...(end !== undefined && { deliveryEndDate: end?.slice(0, 10) ?? null }),
    ...(location !== undefined && { deliveryLocation: location ? Number(location) : null }),
    ...(start !== undefined && { deliveryStartDate: start?.slice(0, 10) ?? null }),
  };
};

const findNextNumber = (contractId: number, records: Records) =>
  records
    .related<PricelineValues>("Priceline", "contractId", contractId)
    .reduce((next, { sequenceNumber }) => Math.max(next, sequenceNumber + 1), 1);

const isPriceNew = ({ futuresPrice }: Sent, before?: PricelineRecord) =>
  futuresPrice !== undefined && futuresPrice !== before?.futuresPrice;

/** Forms show a price that is settled, and leave the box of an estimate empty: what comes from there was typed. */
const getShown = ({ status, value }: { status: string | null; value: number | null }) =>
  status === "Final" ? value : undefined;

/**
 * Forms send back the prices and the futures month that they show. Those that only follow from others
 * go on following: a new futures price makes a new cash price, and the contract's new month is the line's.
 */
const keepFollowing = (values: Sent, before: PricelineRecord, records: Records) => {
  const { adjustments, basis, cash, futures } = priceLine(before, records);
  const { underlying } = records.demand<CashValues>("CashContract", before.contractId);
  const shown = {
    adjustments,
    basis: getShown(basis),
    cashPrice: getShown(cash),
    futuresPrice: getShown(futures),
    underlying,
  };
  const isFollowing = (value: unknown, name: string) =>
    value !== undefined && Object(before)[name] == null && Object(values)[name] === value;
  return mapValues(pickBy(shown, isFollowing), () => null);
};

/** Checks and completes what is about to be stored of a pricing line. */
export const savePriceline = (sent: Sent, { records }: Visit, before?: PricelineRecord) => {
  const contractId = before?.contractId ?? sent.contractId;
  const contract = records.get<CashValues>("CashContract", contractId);
  if (!contract) throw invalid({ contractId: "gone" });
  const { dataSource, id } = contract;
  const isBuyers = dataSource === "PARTNER";
  if (isBuyers && !before) throw new Refusal(403, "the contract is the buyer's");
  // Of a line that came from its buyer the farm only chooses the futures month.
  const told = readValues(isBuyers ? pick(sent, "underlying") : sent);
  const values = { ...told, ...(before && keepFollowing(told, before, records)) };
  const { deliveryLocation: location, futuresPrice, quantityPriced, underlying } = values;
  demandValid({
    deliveryLocationId: !location || records.get("PricelineLocation", location) !== undefined,
    quantityPriced: Number(quantityPriced ?? 0) >= 0,
    underlying: !underlying || findMonth(underlying) !== undefined,
  });
  return {
    ...values,
    ...(before && !isDeliveredOn({ ...before, ...values }, before) && { keepsDelivery: false }),
    ...(!before && { sequenceNumber: findNextNumber(id, records) }),
    ...(isPriceNew(values, before) && { priceDate: futuresPrice ? fromDay(today()) : null }),
    contractId: id,
  };
};
