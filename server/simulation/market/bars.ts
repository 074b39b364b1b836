import { roundDecimal } from "@/lib/decimal";
import { fromDay } from "../../calendar.ts";
import { getFrontMonth, isTradingDay } from "./months.ts";
import { fromMinute, getFuturesPrice, minuteOfDay, thisMinute } from "./prices.ts";

/** The prices of one trading day. */
export interface Bar {
  date: string;
  open: number;
  high: number;
  low: number;
  close: number;
  netChange: number;
  priceTimestamp: string;
}

type PriceAt = (minute: number) => number;

const nextTradingDay = (day: number): number =>
  isTradingDay(day + 1) ? day + 1 : nextTradingDay(day + 1);

/** Counts minutes: highs and lows are those of these moments. */
const WATCH = 240;

/** A day lasts until the next one opens, so that prices move at weekends too. */
const getBar = (priceAt: PriceAt, day: number): Bar => {
  const [start, end, now] = [minuteOfDay(day), minuteOfDay(nextTradingDay(day)), thisMinute()];
  const last = Math.min(end, now);
  const moments = Array.from(
    { length: Math.ceil((last - start) / WATCH) },
    (_, index) => start + index * WATCH,
  );
  const prices = [...moments, last].map(priceAt);
  const [open, close] = [prices[0], prices[prices.length - 1]];
  return {
    date: fromDay(day),
    open,
    high: Math.max(...prices),
    low: Math.min(...prices),
    close,
    netChange: roundDecimal(close - open, 4),
    // In the afternoon, when it is the same day all over the continent.
    priceTimestamp: end > now ? fromMinute(now) : `${fromDay(day)}T18:20:00.000Z`,
  };
};

const listTradingDays = (first: number, last: number) =>
  Array.from({ length: Math.max(0, last - first + 1) }, (_, index) => first + index).filter(
    (day) => isTradingDay(day) && minuteOfDay(day) <= thisMinute(),
  );

/** The days from the first to the last, both included, as far as they have come. */
export const getBars = (priceAt: PriceAt, first: number, last: number) =>
  listTradingDays(first, last).map((day) => getBar(priceAt, day));

/** The same for a crop, whose price is that of its nearest month. */
export const getContinuousBars = (market: string, first: number, last: number) =>
  listTradingDays(first, last).map((day) => {
    const month = getFrontMonth(market, day);
    return getBar((minute) => getFuturesPrice(month, minute), day);
  });

const AVERAGED = 20;

/** The latest of these days, set against the average of the last twenty. */
export const getSnapshot = (bars: readonly Bar[]) => {
  const latest = bars[bars.length - 1];
  const recent = bars.slice(-AVERAGED);
  const average = recent.reduce((sum, { close }) => sum + close, 0) / recent.length;
  return {
    ...latest,
    current: latest.close,
    currentOverMovingAverage20Day: roundDecimal(latest.close - average, 4),
    movingAverage20Day: roundDecimal(average, 4),
  };
};
