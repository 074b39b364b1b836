/*
 * Answers the fields of contracts and their pricing lines that aren't simply stored. Cash
 * contracts and lines take their figures from the pricing functions, futures and options from the
 * position functions, and deliveries come from the contract's lines and tickets. Nothing is kept
 * between fields: each resolver reckons anew from the records, so a changed line or ticket shows
 * in the next answer.
 */
import { roundDecimal } from "@/lib/decimal";
import { toDay } from "../../calendar.ts";
import type { Resolver } from "../../domain.ts";
import type { Records } from "../../records.ts";
import { elevators } from "../../simulation/market/elevators.ts";
import { findMonth, isTradingDay } from "../../simulation/market/months.ts";
import type { Visit } from "../../visit.ts";
import type { MarketedCropValues } from "../marketing/cropRecords.ts";
import { describeMonth } from "../prices/underlyings.ts";
import { priceContract, priceLine } from "./cashPrices.ts";
import {
  type CashRecord,
  type ContractValues,
  type FuturesRecord,
  getDeliveryWindow,
  isDeliveredByLines,
  type OptionsRecord,
  type PricelineRecord,
} from "./contractRecords.ts";
import { getDelivered } from "./delivered.ts";
import { getPremium, valueFutures, valueOptions } from "./positions.ts";

const ofEveryKind: Record<string, Resolver> = {
  // The contract's own commodity goes first; one that holds only a marketed crop gets that crop's
  // commodity.
  commodity: ({ commodity, marketedCrop }: ContractValues, _, { records }) =>
    records.get(
      "Commodity",
      commodity ?? records.get<MarketedCropValues>("MarketedCrop", marketedCrop)?.commodity,
    ),
  quantityUnit: ({ commodity }: ContractValues, _, { records }) =>
    records.get("Commodity", commodity)?.defaultYieldUnit,
  underlying: ({ underlying }: ContractValues, _, { records }) => {
    const month = findMonth(underlying ?? "");
    return month && describeMonth(month, records);
  },
};

/**
 * Tells an amount of the contract as a share and as money: 9,000 of 10,000 at 4.40 is 90 percent
 * and 39,600. A contract with no quantity left gives 0 percent instead of a division by zero.
 * Without a net price the value is 0, but valuePerUnit stays null.
 */
const describePart = (amount: number, contract: CashRecord, records: Records) => {
  const { netPrice, quantity } = priceContract(contract, records);
  return {
    percentage: quantity ? roundDecimal((100 * amount) / quantity, 2) : 0,
    quantity: amount,
    value: roundDecimal((netPrice ?? 0) * amount, 2),
    valuePerUnit: netPrice,
  };
};

/**
 * Both ends count, and a window that ends before it starts has no days. Each full week adds five,
 * and only the remainder is checked day by day. For ten days that is 5 plus the trading days among
 * the first three, which fall on the same weekdays as the last three.
 */
const countTradingDays = (first: string, last: string) => {
  const [start, end] = [toDay(first), toDay(last)];
  const days = Math.max(0, end - start + 1);
  const rest = Array.from({ length: days % 7 }, (_, index) => start + index);
  return 5 * Math.floor(days / 7) + rest.filter(isTradingDay).length;
};

/**
 * Makes a resolver that prices the whole contract and picks one figure, so fields of one answer
 * rest on the same calculation.
 */
const priced =
  (pick: (pricing: ReturnType<typeof priceContract>) => unknown): Resolver =>
  (contract, _, { records }) =>
    pick(priceContract(contract, records));

const CashContract: Record<string, Resolver> = {
  ...ofEveryKind,
  averagePricedValue: priced(({ averagePricedValue }) => averagePricedValue),
  contractFinalStatus: priced(({ isFinal }) => (isFinal ? "Final" : "Estimated")),
  contractSource: () => "CASH",
  delivered: (contract, _, { records }) =>
    describePart(getDelivered(contract, records), contract, records),
  deliveryEndDate: (contract, _, { records }) => getDeliveryWindow(contract, records).end,
  // The buyer is matched by its exact name; one that is no known elevator has no location.
  deliveryLocation: ({ buyer }: CashRecord) => {
    const found = elevators.find(({ name }) => name === buyer);
    return found && { ...found, locationDisplay: `${found.city}, ${found.state}` };
  },
  deliveryStartDate: (contract, _, { records }) => getDeliveryWindow(contract, records).start,
  fulfilledQuantity: (contract, _, { records }) => getDelivered(contract, records),
  isDeliveredByLines: (contract, _, { records }) => isDeliveredByLines(contract, records),
  netPrice: priced(({ netPrice }) => netPrice),
  percentagePriced: priced(({ quantity, quantityPriced }) =>
    quantity ? roundDecimal((100 * quantityPriced) / quantity, 2) : 0,
  ),
  pricingDays: ({ pricingWindowEnd: end, pricingWindowStart: start }: CashRecord) =>
    start && end ? countTradingDays(start, end) : null,
  quantityDelivered: (contract, _, { records }) => getDelivered(contract, records),
  quantityPriced: priced(({ quantityPriced }) => quantityPriced),
  revenue: priced(({ revenue }) => revenue),
  scaleTickets: ({ id }, _, { records }) => records.related("ScaleTicket", "contractId", id),
  // The quantity is already without what was canceled. Deliveries beyond it leave 0, never a
  // negative rest.
  undelivered: (contract, _, { records }) => {
    const { quantity } = priceContract(contract, records);
    const rest = Math.max(0, quantity - getDelivered(contract, records));
    return describePart(rest, contract, records);
  },
};

const FuturesContract: Record<string, Resolver> = {
  ...ofEveryKind,
  contractSource: () => "FUTURE",
  mtm: (contract: FuturesRecord) => valueFutures(contract).mtm,
  netGain: (contract: FuturesRecord) => valueFutures(contract).netGain,
  netPrice: ({ contractPrice }: FuturesRecord) => contractPrice,
  revenue: (contract: FuturesRecord) => valueFutures(contract).revenue,
};

const OptionsContract: Record<string, Resolver> = {
  ...ofEveryKind,
  contractSource: () => "OPTIONS",
  currentMarketPremium: (contract: OptionsRecord) => getPremium(contract),
  mtm: (contract: OptionsRecord) => valueOptions(contract).mtm,
  netValue: (contract: OptionsRecord) => valueOptions(contract).netValue,
};

const contractOf = ({ contractId }: PricelineRecord, { records }: Visit) =>
  records.demand<ContractValues>("CashContract", contractId);

type Prices = ReturnType<typeof priceLine>;

/**
 * The adjustments are excluded because they are a plain number, without the value and status that
 * this reads.
 */
const tellPrice =
  (name: Exclude<keyof Prices, "adjustments">, part: "value" | "status"): Resolver =>
  (line, _, { records }) =>
    priceLine(line, records)[name][part];

const Priceline: Record<string, Resolver> = {
  additionalAdjustments: tellPrice("additional", "value"),
  additionalAdjustmentsStatus: tellPrice("additional", "status"),
  adjustments: (line, _, { records }) => priceLine(line, records).adjustments,
  basis: tellPrice("basis", "value"),
  basisStatus: tellPrice("basis", "status"),
  cashPrice: tellPrice("cash", "value"),
  cashPriceStatus: tellPrice("cash", "status"),
  currency: () => "USD",
  futuresPrice: tellPrice("futures", "value"),
  futuresPriceStatus: tellPrice("futures", "status"),
  lineNumber: ({ sequenceNumber }: PricelineRecord) => `${sequenceNumber}`,
  // A unit stored on the line wins over that of the contract's commodity.
  quantityUnit: ({ quantityUnit, ...line }, _, visit) =>
    quantityUnit ??
    visit.records.get("Commodity", contractOf(line, visit).commodity)?.defaultYieldUnit,
  // A line without a month of its own tells its contract's. This is the bare symbol, whereas a
  // contract's field describes the month.
  underlying: (line: PricelineRecord, _, visit) =>
    line.underlying ?? contractOf(line, visit).underlying,
};

/** What follows from the contracts' prices, their lines and the market. */
export const contractResolvers = { CashContract, FuturesContract, OptionsContract, Priceline };
