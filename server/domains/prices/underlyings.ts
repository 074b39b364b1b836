import type { Underlying } from "@/collection/graphql/generated";
import { fromDay, toDay, today } from "../../calendar.ts";
import type { Records } from "../../records.ts";
import { markets } from "../../simulation/market/markets.ts";
import {
  type FuturesMonth,
  getFrontMonth,
  getNewCropMonth,
  listMonths,
} from "../../simulation/market/months.ts";
import { fromMinute, getFuturesPrice, thisMinute } from "../../simulation/market/prices.ts";

type TradedCommodity = { marketSymbol: string | null; name: string };

/** The symbol under which a commodity trades; nothing when it doesn't. */
export const marketOf = (commodity: unknown, records: Records) => {
  const { marketSymbol } = records.get<TradedCommodity>("Commodity", commodity) ?? {};
  return marketSymbol && Object.hasOwn(markets, marketSymbol) ? marketSymbol : undefined;
};

export const commodityOf = (market: string, records: Records) =>
  records.list<TradedCommodity>("Commodity", { marketSymbol: market }).at(0);

const nameMonth = ({ month, year }: FuturesMonth, options: Intl.DateTimeFormatOptions) =>
  new Date(year, month - 1).toLocaleDateString("en-US", options);

/** Names a month as in "December 2025", and the next one as in "Dec 25". */
export const longNameOf = (month: FuturesMonth) =>
  nameMonth(month, { month: "long", year: "numeric" });
const shortNameOf = (month: FuturesMonth) =>
  `${nameMonth(month, { month: "short" })} ${nameMonth(month, { year: "2-digit" })}`;

/** The month to start with for the crop of a year: that of its harvest as long as it trades. */
export const getUsualMonth = (market: string, cropYear: number) => {
  const newCrop = getNewCropMonth(market, cropYear);
  return newCrop.lastDay >= today() ? newCrop : getFrontMonth(market);
};

/** What may price the crop of a year: until the next one is in, and old grain for another half a year. */
export const listUnderlyings = (market: string, cropYear: number) =>
  listMonths(market, today(), Math.max(toDay(`${cropYear + 1}-09-01`), today() + 183));

type StoredUnderlying = Omit<Underlying, "commodity" | "__typename"> & { commodity?: number };

/** A futures month as contracts and crops tell of it. */
export const describeMonth = (month: FuturesMonth, records: Records): StoredUnderlying => {
  const commodity = commodityOf(month.market, records);
  const isCurrent = month.lastDay >= today();
  const { symbol } = month;
  return {
    commodity: commodity?.id,
    currentMarketPrice: getFuturesPrice(month),
    expirationDate: fromDay(month.lastDay),
    fullName: `${longNameOf(month)} ${commodity?.name}`,
    futuresExpirationDate: fromDay(month.lastDay),
    isDefault: getUsualMonth(month.market, month.year).symbol === symbol,
    isFrontMonth: getFrontMonth(month.market).symbol === symbol,
    isHarvestMonth: getNewCropMonth(month.market, month.year).symbol === symbol,
    month: month.month,
    optionsExpirationDate: fromDay(month.lastOptionsDay),
    priceTimestamp: isCurrent
      ? fromMinute(thisMinute())
      : `${fromDay(month.lastDay)}T18:20:00.000Z`,
    shortName: `${shortNameOf(month)} ${commodity?.name}`,
    symbol,
    year: month.year,
  };
};
