import { roundDecimal } from "@/lib/decimal";
import { findMonth } from "../../simulation/market/months.ts";
import { getFuturesPrice, minuteOfDay, thisMinute } from "../../simulation/market/prices.ts";
import { type FuturesValues, isOpen, type OptionsValues } from "./contractRecords.ts";

const marketPrice = (symbol?: string | null) => {
  const month = findMonth(symbol ?? "");
  return month && getFuturesPrice(month);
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
  const { contractPrice, quantity, settlementPrice, underlying } = contract;
  const worth = roundDecimal((contractPrice ?? 0) * (quantity ?? 0), 2);
  if (isOpen(contract)) {
    const mtm = gain(contract, contractPrice, marketPrice(underlying));
    return { mtm, netGain: null, revenue: worth };
  }
  const netGain = gain(contract, contractPrice, settlementPrice);
  return { mtm: null, netGain, revenue: netGain };
};

/** How far a price is likely to move within a year. */
const VOLATILITY = 0.27;
const YEAR = 365 * 1440;

type Option = Pick<OptionsValues, "contractType" | "strikePrice" | "underlying">;

/** What an option costs: what it would bring at once, and the hope for more until it ends. */
export const getPremium = (
  { contractType, strikePrice, underlying }: Option,
  minute = thisMinute(),
) => {
  const month = findMonth(underlying ?? "");
  if (!month || typeof strikePrice !== "number") return null;
  const price = getFuturesPrice(month, minute);
  const above = price - strikePrice;
  const left = Math.max(0, minuteOfDay(month.lastOptionsDay + 1) - minute) / YEAR;
  const reach = price * VOLATILITY * Math.sqrt(left);
  const hope = reach && 0.4 * reach * Math.exp(-((above / reach) ** 2) / 2);
  const atOnce = Math.max(0, contractType.endsWith("CALL") ? above : -above);
  return roundDecimal(atOnce + hope, 4);
};

export const valueOptions = (contract: OptionsValues) => {
  if (!isOpen(contract)) return { mtm: null, netValue: contract.revenueImpact ?? null };
  const mtm = gain(contract, contract.premium, getPremium(contract));
  return { mtm, netValue: mtm };
};
