/*
 * Answers what futures cost: quotes for the markets of known commodities, one contract with a year
 * of history, or a continuous series for a chart. Dates arrive as text and become day numbers
 * before bars are asked for. Single contracts get their bars through getMonthBars, which stops at
 * the last trading day, and continuous series get theirs from getContinuousBars.
 */
import type {
  QueryGetCommodityQuotesArgs,
  QueryGetContinuousFuturesContractArgs,
  QueryGetFuturesContractArgs,
} from "@/collection/graphql/generated";
import { roundDecimal } from "@/lib/decimal";
import { fromDay, toDay, today } from "../../calendar.ts";
import { invalid } from "../../refusal.ts";
import { getBars, getContinuousBars, getSnapshot } from "../../simulation/market/bars.ts";
import { markets } from "../../simulation/market/markets.ts";
import {
  type FuturesMonth,
  findMonth,
  getFrontMonth,
  listMonths,
} from "../../simulation/market/months.ts";
import { getFuturesPrice } from "../../simulation/market/prices.ts";
import type { Visit } from "../../visit.ts";
import { commodityOf, describeMonth, longNameOf, marketOf } from "./underlyings.ts";

/** Enough days for the twenty that are averaged, holidays of the exchange included. */
const RECENT = 35;
const YEAR = 365;

/** How far ahead exchanges trade. */
const LISTED = 4 * YEAR;

/** The months of some years are known, and no chart goes back further. */
const LONGEST_PERIOD = 10 * YEAR;

const readPeriod = (startDate: string, endDate: string) => {
  const [first, last] = [toDay(startDate), toDay(endDate)];
  // The limit is on the length, 3650 days, and not on how long ago the period lies. A period of
  // exactly that length still passes.
  if (last - first > LONGEST_PERIOD) throw invalid({ endDate: "too late" });
  return [first, last] as const;
};

/**
 * The range ends today or on the contract's last day, whichever is earlier. For a contract that
 * ended 10 days ago, 30 days means from 40 to 10 days ago, so old contracts still show their final
 * prices.
 */
const getMonthBars = (month: FuturesMonth, days: number) =>
  getBars(
    (minute) => getFuturesPrice(month, minute),
    Math.min(today(), month.lastDay) - days,
    Math.min(today(), month.lastDay),
  );

/**
 * The spread compares each contract with the first in the list, which has none itself: prices of
 * 4.5 and 4.62 give null and 0.12. That is why all prices are read before any contract is
 * described.
 */
const listContracts = (months: FuturesMonth[]) => {
  const prices = months.map((month) => getFuturesPrice(month));
  return months.map((month, index) => ({
    dailyChange: getMonthBars(month, 3).at(-1)?.netChange,
    lastPrice: prices[index],
    month: month.month,
    name: longNameOf(month),
    spread: index ? roundDecimal(prices[index] - prices[0], 4) : null,
    symbol: month.symbol,
    year: month.year,
  }));
};

export const getCommodityQuotes = (
  _: unknown,
  { startDate, endDate }: QueryGetCommodityQuotesArgs,
  { records }: Visit,
) => {
  const period = readPeriod(startDate, endDate);
  return Object.keys(markets).flatMap((market) => {
    const commodity = commodityOf(market, records);
    if (!commodity) return [];
    // The period asked for only chooses which contracts are listed. The snapshot looks at the most
    // recent days whatever the period.
    const months = listMonths(market, ...period);
    const bars = getContinuousBars(market, today() - RECENT, today());
    return {
      commodity: commodity.id,
      contracts: listContracts(months),
      priceSnapshot: getSnapshot(bars),
    };
  });
};

const findAskedMonth = ({ commodity, symbol }: QueryGetFuturesContractArgs, visit: Visit) => {
  // A symbol wins over a commodity. Without one, the front month of the commodity stands in.
  if (symbol) return findMonth(symbol);
  const market = marketOf(commodity, visit.records);
  return market && getFrontMonth(market);
};

const toSnapshots = (bars: ReturnType<typeof getBars>) =>
  bars.map((bar) => ({ ...bar, current: bar.close }));

export const getFuturesContract = (_: unknown, args: QueryGetFuturesContractArgs, visit: Visit) => {
  const month = findAskedMonth(args, visit);
  // The commodity must be known here, as describeMonth would otherwise write "undefined" into the
  // names.
  if (!month || !commodityOf(month.market, visit.records)) return null;
  if (month.firstDelivery > today() + LISTED) return null;
  const bars = getMonthBars(month, YEAR);
  if (!bars.length) return null;
  const lastDays = getMonthBars(month, 30);
  const { commodity, shortName, symbol } = describeMonth(month, visit.records);
  return {
    commodity,
    high30Day: Math.max(...lastDays.map(({ high }) => high)),
    history: toSnapshots(bars),
    low30Day: Math.min(...lastDays.map(({ low }) => low)),
    priceSnapshot: getSnapshot(bars),
    shortName,
    symbol,
  };
};

export const getContinuousFuturesContract = (
  _: unknown,
  { commodity, endDate, startDate }: QueryGetContinuousFuturesContractArgs,
  { records }: Visit,
) => {
  const market = marketOf(commodity, records);
  if (!market) return null;
  const period = readPeriod(startDate, endDate ?? fromDay(today()));
  return {
    continuousHistory: toSnapshots(getContinuousBars(market, ...period)),
    symbol: getFrontMonth(market).symbol,
  };
};
