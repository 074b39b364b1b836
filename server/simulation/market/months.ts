import { fromDay, toDay, today } from "../../calendar.ts";
import { markets, monthLetters } from "./markets.ts";

/** One delivery month of one crop, the thing that futures are traded in. */
export interface FuturesMonth {
  /** The exchange's name for it, as in "ZCZ25". */
  symbol: string;
  /** The crop's part of the symbol. */
  market: string;
  /** January is 1. */
  month: number;
  year: number;
  /** The first day of delivery, counted since 1970 like every day here. */
  firstDelivery: number;
  /** The last day of trading. */
  lastDay: number;
  /** The last day of its options. */
  lastOptionsDay: number;
}

const twoDigits = (number: number) => String(number).padStart(2, "0");

/** Gives the day of the week; Sunday is 0. */
const weekdayOf = (day: number) => (day + 4) % 7;
export const isTradingDay = (day: number) => weekdayOf(day) % 6 !== 0;
const lastTradingDayTo = (day: number): number =>
  isTradingDay(day) ? day : lastTradingDayTo(day - 1);

const createMonth = (market: string, year: number, month: number): FuturesMonth => {
  const first = toDay(`${year}-${twoDigits(month)}-01`);
  // A Friday, about a week before the month begins.
  const lastOptionsDay = first - 7 - ((weekdayOf(first - 7) + 2) % 7);
  return {
    symbol: `${market}${monthLetters[month - 1]}${twoDigits(year % 100)}`,
    market,
    month,
    year,
    firstDelivery: first,
    lastDay: lastTradingDayTo(first + 13),
    lastOptionsDay,
  };
};

const monthOf = (letter: string) => monthLetters.indexOf(letter) + 1;

/** The month with this symbol, or nothing when there is none. */
export const findMonth = (symbol: string): FuturesMonth | undefined => {
  const [, market = "", letter = "", year] = /^([A-Z]+)([A-Z])(\d\d)$/.exec(symbol) ?? [];
  if (!Object.hasOwn(markets, market) || !markets[market].months.includes(letter)) return undefined;
  return createMonth(market, 2000 + Number(year), monthOf(letter));
};

/** The months that trade on the first day or later and deliver until the last. */
export const listMonths = (market: string, first: number, last: number): FuturesMonth[] => {
  const [firstYear, lastYear] = [first, last].map((day) => Number(fromDay(day).slice(0, 4)));
  const years = Array.from({ length: lastYear - firstYear + 1 }, (_, index) => firstYear + index);
  return years
    .flatMap((year) =>
      Array.from(markets[market].months, (letter) => createMonth(market, year, monthOf(letter))),
    )
    .filter(({ firstDelivery, lastDay }) => lastDay >= first && firstDelivery <= last);
};

/** The nearest month that still trades on that day. */
export const getFrontMonth = (market: string, day = today()) =>
  listMonths(market, day, day + 366)[0];

/** The month that prices what is harvested in that year. */
export const getNewCropMonth = (market: string, cropYear: number) =>
  createMonth(market, cropYear, monthOf(markets[market].newCrop));
