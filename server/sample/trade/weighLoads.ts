import { fromDay, toDay } from "../../calendar.ts";
import type { Sample } from "../sample.ts";
import type { Deal } from "./sales.ts";

/** How many bushels a truck holds. */
const load = 950;
/** A large farm keeps no more tickets of one contract. */
const mostKept = 60;

/** What the elevator has weighed of a contract up to today. */
export const weighLoads = (
  { day, random, records }: Sample,
  contractId: number,
  { delivery: [first, last], quantity }: Deal,
  commodity: number,
) => {
  const { bushelSize, dryMoisture } = records.demand<{ bushelSize: number; dryMoisture: number }>(
    "Commodity",
    commodity,
  );
  const today = toDay(day(0));
  const loads = Math.min(mostKept, Math.ceil(quantity / load));
  const broughtBy = (count: number) => Math.round((quantity * count) / loads);
  for (let count = 0; count < loads; count++) {
    const date = first + Math.floor(((last - first + 1) * count) / loads);
    if (date > today) return;
    const netAmount = broughtBy(count + 1) - broughtBy(count);
    const dockAmount = Math.round(netAmount * random.between(0, 0.012));
    records.create("ScaleTicket", {
      contractId,
      date: fromDay(date),
      dockAmount,
      grossAmount: netAmount + dockAmount,
      moisturePercentage: Math.round((dryMoisture + random.between(-1.9, 0.9)) * 10) / 10,
      netAmount,
      netWeight: netAmount * bushelSize,
      ticketId: `${random.whole(20000, 99999)}`,
    });
  }
};
