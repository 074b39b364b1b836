/*
 * Turns futures prices into what an elevator pays in cash, now and over the past days. For a crop
 * that the buyer deals in, listBids lays out the deliveries on offer, ties each to a futures month
 * and binds buyer and month into a priceAt function of the minute. The current price, the day's
 * change and the history come from that function, so they agree. Nothing is stored: each call
 * reads the clock anew.
 */
import type { BidType } from "@/collection/graphql/generated";
import { roundDecimal } from "@/lib/decimal";
import { fromDay, toDay, today } from "../../calendar.ts";
import { type Bar, getBars } from "./bars.ts";
import type { Elevator } from "./elevators.ts";
import { markets } from "./markets.ts";
import { type FuturesMonth, getFrontMonth, getNewCropMonth } from "./months.ts";
import { fromMinute, getFuturesPrice, thisMinute, wander } from "./prices.ts";

/** What an elevator pays for grain that is brought in some month. */
export interface Bid {
  basis: number;
  bidType: BidType;
  buyer: Elevator;
  /** The delivery month, as in "Oct 2026". */
  delivery: string;
  netChange: number;
  percentChange: number;
  price: number;
  timestamp: string;
  month: FuturesMonth;
  priceAt: (minute: number) => number;
}

interface Delivery {
  bidType: BidType;
  delivery: string;
  month: FuturesMonth;
}

/**
 * A bare date is read as midnight UTC, so it is formatted in UTC too; a zone to the west would put
 * the first of a month into the month before.
 */
const monthNames = new Intl.DateTimeFormat("en-US", {
  month: "short",
  timeZone: "UTC",
  year: "numeric",
});
const nameMonth = (day: number) => monthNames.format(new Date(fromDay(day)));

/** In the middle of the next one that is a month away or more. */
const getNextHarvest = (market: string) => {
  const month = String(markets[market].harvest).padStart(2, "0");
  const harvestOf = (year: number) => toDay(`${year}-${month}-15`);
  const thisYear = Number(fromDay(today()).slice(0, 4));
  // On 2 October, a harvest on 15 October is 13 days off, not more than 30, so next year's is
  // taken.
  return harvestOf(thisYear) > today() + 30 ? harvestOf(thisYear) : harvestOf(thisYear + 1);
};

const listDeliveries = (market: string): Delivery[] => {
  const later = [60, 120].map((days) => today() + days);
  const harvest = getNextHarvest(market);
  const harvestYear = Number(fromDay(harvest).slice(0, 4));
  return [
    { bidType: "SPOT", delivery: nameMonth(today()), month: getFrontMonth(market) },
    ...later.map((day): Delivery => {
      return { bidType: "FUTURE", delivery: nameMonth(day), month: getFrontMonth(market, day) };
    }),
    {
      bidType: "NEW_CROP",
      delivery: nameMonth(harvest),
      month: getNewCropMonth(market, harvestYear),
    },
  ];
};

const WEEK = 7 * 1440;

/**
 * The drift depends on the buyer's id and the minute but not on the market, so one buyer's crops
 * drift together.
 */
const getBasis = ({ basis, id }: Elevator, market: string, minute: number) =>
  roundDecimal(basis[market] + 0.05 * wander(minute, 200 + id, 3 * WEEK), 2);

/** What an elevator pays in cash at some moment. */
export const getCashPrice = (buyer: Elevator, month: FuturesMonth, minute: number) =>
  roundDecimal(getFuturesPrice(month, minute) + getBasis(buyer, month.market, minute), 4);

const withPercent = (bar: Bar) => ({
  ...bar,
  percentChange: roundDecimal((100 * bar.netChange) / bar.open, 2),
});

/** The bid's trading days among the last so many days. */
export const getHistory = ({ priceAt }: Pick<Bid, "priceAt">, days = 30) =>
  getBars(priceAt, today() - days, today()).map(withPercent);

/** An elevator's bids for one crop, the nearest delivery first. */
export const listBids = (buyer: Elevator, market: string): Bid[] => {
  // Without a basis for the crop, every price below would be NaN.
  if (!Object.hasOwn(buyer.basis, market)) return [];
  return listDeliveries(market).map(({ month, ...delivery }) => {
    const priceAt = (minute: number) => getCashPrice(buyer, month, minute);
    // Three days back still reach Friday on a Monday that has not opened yet, so that there is a
    // bar to read.
    const [latest] = getHistory({ priceAt }, 3).slice(-1);
    return {
      ...delivery,
      basis: getBasis(buyer, market, thisMinute()),
      buyer,
      month,
      netChange: latest.netChange,
      percentChange: latest.percentChange,
      price: priceAt(thisMinute()),
      priceAt,
      timestamp: fromMinute(thisMinute()),
    };
  });
};
