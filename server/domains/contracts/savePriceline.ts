import { findMonth } from "../../market/months.ts";
import { demandValid } from "../../refusal.ts";
import type { Visit } from "../../visit.ts";
import { fromDay, today } from "../../weather/calendar.ts";
import type { PricelineRecord, PricelineValues } from "./contractRecords.ts";

/** Locations travel as texts. */
type Sent = Partial<Omit<PricelineValues, "deliveryLocation">> & {
  deliveryLocation?: number | string | null;
};

/** Delivery is on the day that a moment's first ten characters name. */
const toDate = (moment?: string | null) => moment?.slice(0, 10);

const isPriceNew = (sent: Sent, before?: PricelineRecord) =>
  sent.futuresPrice !== undefined && sent.futuresPrice !== before?.futuresPrice;

export const savePriceline = (sent: Sent, { records }: Visit, before?: PricelineRecord) => {
  const location = sent.deliveryLocation ? Number(sent.deliveryLocation) : sent.deliveryLocation;
  const contractId = before?.contractId ?? sent.contractId;
  demandValid({
    contractId: records.get("CashContract", contractId) !== undefined,
    deliveryLocationId: !location || records.get("PricelineLocation", location) !== undefined,
    quantityPriced: Number(sent.quantityPriced ?? 0) >= 0,
    underlying: !sent.underlying || findMonth(sent.underlying) !== undefined,
  });
  const { deliveryEndDate: end, deliveryStartDate: start } = sent;
  const siblings = records.list<PricelineValues>("Priceline", { contractId });
  return {
    ...sent,
    ...(!before && {
      sequenceNumber: 1 + Math.max(0, ...siblings.map(({ sequenceNumber }) => sequenceNumber)),
    }),
    ...(end !== undefined && { deliveryEndDate: toDate(end) }),
    ...(start !== undefined && { deliveryStartDate: toDate(start) }),
    ...(location !== undefined && { deliveryLocation: location }),
    ...(isPriceNew(sent, before) && { priceDate: sent.futuresPrice ? fromDay(today()) : null }),
    contractId,
  };
};
