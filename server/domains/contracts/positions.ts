import { roundDecimal } from "@/lib/decimal";
import { toDay, today } from "../../calendar.ts";
import { findMonth } from "../../simulation/market/months.ts";
import { getFuturesPrice, minuteOfDay, thisMinute } from "../../simulation/market/prices.ts";
import { type FuturesValues, isOpen, type OptionsValues } from "./contractRecords.ts";

type Ending = Pick<FuturesValues | OptionsValues, "contractType" | "expirationDate" | "underlying">;

/** The last day by the exchange, and the one that was entered. */
const getLastDays = ({ contractType, expirationDate, underlying }: Ending) => {
  const month = findMonth(underlying ?? "");
  const traded = contractType.endsWith("FUTURES") ? month?.lastDay : month?.lastOptionsDay;
  return { month, traded, entered: expirationDate ? toDay(expirationDate) : traded };
};

/** One that is over guards nothing any more, also while nobody has closed it here. */
export const hasEnded = (contract: Ending) => (getLastDays(contract).entered ?? today()) < today();

/** Those that are over keep what they were worth at their end. */
const findPrice = (contract: Ending, minute = thisMinute()) => {
  const { entered, month, traded } = getLastDays(contract);
  if (!month || traded === undefined || entered === undefined) return null;
  const end = minuteOfDay(Math.min(entered, traded) + 1);
  return { left: Math.max(0, end - minute), price: getFuturesPrice(month, Math.min(minute, end)) };
};

/** Dollars gained when the price moves; long positions gain when it rises. */
const gain = (
  { contractType, quantity }: FuturesValues | OptionsValues,
  from?: number | null,
  to?: number | null,
) => {
  if (typeof from !== "number" || typeof to !== "number") return null;
  const direction = contractType.startsWith("LONG") ? 1 : -1;
  return roundDecimal(direction * (to - from) * (quantity ?? 0), 2);
};

export const valueFutures = (contract: FuturesValues) => {
  const { contractPrice, quantity, settlementPrice } = contract;
  const worth = roundDecimal((contractPrice ?? 0) * (quantity ?? 0), 2);
  if (isOpen(contract)) {
    const mtm = gain(contract, contractPrice, findPrice(contract)?.price);
    return { mtm, netGain: null, revenue: worth };
  }
  const netGain = gain(contract, contractPrice, settlementPrice);
  return { mtm: null, netGain, revenue: netGain };
};

/** How far a price is likely to move within a year. */
const VOLATILITY = 0.27;
const YEAR = 365 * 1440;

type Option = Ending & Pick<OptionsValues, "contractType" | "strikePrice">;

/** What an option costs: what it would bring at once, and the hope for more until it ends. */
export const getPremium = (option: Option, minute?: number) => {
  const { contractType, strikePrice } = option;
  const found = findPrice(option, minute);
  if (!found || typeof strikePrice !== "number") return null;
  const { left, price } = found;
  const above = price - strikePrice;
  const reach = price * VOLATILITY * Math.sqrt(left / YEAR);
  const hope = reach && 0.4 * reach * Math.exp(-((above / reach) ** 2) / 2);
  const atOnce = Math.max(0, contractType.endsWith("CALL") ? above : -above);
  return roundDecimal(atOnce + hope, 4);
};

export const valueOptions = (contract: OptionsValues) => {
  if (!isOpen(contract)) return { mtm: null, netValue: contract.revenueImpact ?? null };
  const mtm = gain(contract, contract.premium, getPremium(contract));
  return { mtm, netValue: mtm };
};
