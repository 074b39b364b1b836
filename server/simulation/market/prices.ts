import { hourOfDay } from "../../calendar.ts";
import { getNoise } from "../noise.ts";
import { markets } from "./markets.ts";
import type { FuturesMonth } from "./months.ts";

/** Minutes are counted since 1970: a minute is as long as a quote lasts. */
export const thisMinute = () => Math.floor(Date.now() / 60_000);
export const minuteOfDay = (day: number) => hourOfDay(day) * 60;
export const fromMinute = (minute: number) => new Date(minute * 60_000).toISOString();

const DAY = 1440;

/** How far prices swing to either side, and in how many minutes: with the years, the news and the next order. */
const swings = [
  [500 * DAY, 0.17],
  [120 * DAY, 0.08],
  [30 * DAY, 0.05],
  [7 * DAY, 0.025],
  [1.5 * DAY, 0.012],
  [300, 0.005],
  [1, 0.0015],
] as const;

/** A number from -1 to 1 that wanders. Each row wanders by itself. */
export const wander = (minute: number, row: number, pace: number) =>
  2 * getNoise([minute, row * pace], pace) - 1;

const rowOf = (market: string) => Object.keys(markets).indexOf(market);

/** What the crop is worth on the spot. */
const getLevel = (market: string, minute: number) =>
  swings.reduce(
    (price, [pace, share]) => price * (1 + share * wander(minute, rowOf(market), pace)),
    markets[market].usualPrice,
  );

/** Exchanges count in quarters of a cent. */
const roundToTick = (price: number) => Math.round(price * 400) / 400;
const MONTH = 30.4 * DAY;

/** Dollars a unit. Later months pay for storage, more or less of it. A month that is over keeps its last price. */
export const getFuturesPrice = ({ market, lastDay }: FuturesMonth, minute = thisMinute()) => {
  const end = minuteOfDay(lastDay + 1);
  const time = Math.min(minute, end);
  const storage = 0.004 + 0.004 * wander(time, rowOf(market) + 100, 60 * DAY);
  return roundToTick(getLevel(market, time) * (1 + (storage * (end - time)) / MONTH));
};
