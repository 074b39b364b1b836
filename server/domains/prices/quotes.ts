import type {
  QueryGetCommodityQuotesArgs,
  QueryGetContinuousFuturesContractArgs,
  QueryGetFuturesContractArgs,
} from "@/collection/graphql/generated";
import { roundDecimal } from "@/lib/decimal";
import { getBars, getContinuousBars, getSnapshot } from "../../market/bars.ts";
import { markets } from "../../market/markets.ts";
import { type FuturesMonth, findMonth, getFrontMonth, listMonths } from "../../market/months.ts";
import { getFuturesPrice } from "../../market/prices.ts";
import type { Visit } from "../../visit.ts";
import { toDay, today } from "../../weather/calendar.ts";
import { commodityOf, describeMonth, longNameOf, marketOf } from "./underlyings.ts";

/** Enough days for the twenty that are averaged, holidays of the exchange included. */
const RECENT = 35;
const YEAR = 365;

const getMonthBars = (month: FuturesMonth, days: number) =>
  getBars(
    (minute) => getFuturesPrice(month, minute),
    Math.min(today(), month.lastDay) - days,
    Math.min(today(), month.lastDay),
  );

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
) =>
  Object.keys(markets).flatMap((market) => {
    const commodity = commodityOf(market, records);
    if (!commodity) return [];
    const months = listMonths(market, toDay(startDate), toDay(endDate));
    const bars = getContinuousBars(market, today() - RECENT, today());
    return {
      commodity: commodity.id,
      contracts: listContracts(months),
      priceSnapshot: getSnapshot(bars),
    };
  });

const findAskedMonth = ({ commodity, symbol }: QueryGetFuturesContractArgs, visit: Visit) => {
  if (symbol) return findMonth(symbol);
  const market = marketOf(commodity, visit.records);
  return market && getFrontMonth(market);
};

const toSnapshots = (bars: ReturnType<typeof getBars>) =>
  bars.map((bar) => ({ ...bar, current: bar.close }));

export const getFuturesContract = (_: unknown, args: QueryGetFuturesContractArgs, visit: Visit) => {
  const month = findAskedMonth(args, visit);
  if (!month || !commodityOf(month.market, visit.records)) return null;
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
  const last = endDate ? toDay(endDate) : today();
  return {
    continuousHistory: toSnapshots(getContinuousBars(market, toDay(startDate), last)),
    symbol: getFrontMonth(market).symbol,
  };
};
