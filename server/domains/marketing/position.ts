import { roundDecimal } from "@/lib/decimal";
import { fromDay, today } from "../../calendar.ts";
import type { Records } from "../../records.ts";
import { findMonth } from "../../simulation/market/months.ts";
import { getFuturesPrice } from "../../simulation/market/prices.ts";
import { priceContract } from "../contracts/cashPrices.ts";
import {
  type CashValues,
  type FuturesValues,
  isOpen,
  type OptionsValues,
} from "../contracts/contractRecords.ts";
import { hasEnded, valueFutures, valueOptions } from "../contracts/positions.ts";
import { getUsualMonth, marketOf } from "../prices/underlyings.ts";
import { getProductionCosts } from "./costs.ts";
import type { MarketedCropRecord } from "./cropRecords.ts";

const round = (value: number, digits = 2) => roundDecimal(value, digits);
const sum = <Item>(items: readonly Item[], pick: (item: Item) => number) =>
  items.reduce((total, item) => total + pick(item), 0);

/** The exchange's symbol of the crop, unless the farm goes by a price of its own. */
export const pricingMarketOf = (crop: MarketedCropRecord, records: Records) =>
  crop.disableExchangePricing ? undefined : marketOf(crop.commodity, records);

/** What a buyer would pay for a unit today. */
const getCashPrice = (crop: MarketedCropRecord, records: Records) => {
  const market = pricingMarketOf(crop, records);
  if (!market) return crop.harvestPrice ?? 0;
  return getFuturesPrice(getUsualMonth(market, crop.year)) + (crop.harvestBasis ?? 0);
};

/** The crop's contracts that count, each kind by itself. */
const listContracts = ({ id }: MarketedCropRecord, records: Records) => {
  const list = <Values extends { enabled: boolean }>(type: string) =>
    records.related<Values>(type, "marketedCrop", id).filter(({ enabled }) => enabled);
  return {
    cash: list<CashValues>("CashContract"),
    futures: list<FuturesValues>("FuturesContract").filter(isOpen),
    options: list<OptionsValues>("OptionsContract").filter(isOpen),
  };
};

type Contracts = ReturnType<typeof listContracts>;

/** Other positions gain and lose as well, but they guard no grain. */
const limitsDownside = (contract: FuturesValues | OptionsValues) =>
  ["SHORT_FUTURES", "LONG_PUT"].includes(contract.contractType) && !hasEnded(contract);

/** Grain that can't bring less than its floor, and what it brings today, in dollars a unit. */
interface Hedge {
  quantity: number;
  floor: number;
  worth: number;
}

const listHedges = ({ futures, options }: Contracts, basis: number): Hedge[] => [
  ...futures.filter(limitsDownside).map(({ contractPrice, quantity }) => {
    const price = (contractPrice ?? 0) + basis;
    return { quantity: quantity ?? 0, floor: price, worth: price };
  }),
  ...options.filter(limitsDownside).map(({ premium, quantity, strikePrice, underlying }) => {
    const month = findMonth(underlying ?? "");
    const floor = (strikePrice ?? 0) - (premium ?? 0) + basis;
    const market = month ? getFuturesPrice(month) - (premium ?? 0) + basis : 0;
    return { quantity: quantity ?? 0, floor, worth: Math.max(floor, market) };
  }),
];

/** How much of a crop is sold, hedged and open to the market, and what that is worth. */
export const getPosition = (crop: MarketedCropRecord, records: Records) => {
  const production = crop.acresPlanted * crop.averageYield;
  const { total: totalCost } = getProductionCosts(crop);
  const contracts = listContracts(crop, records);
  const cash = contracts.cash.map((contract) => priceContract(contract, records));
  const hedges = listHedges(contracts, crop.harvestBasis ?? 0);
  const offered = sum(hedges, ({ quantity }) => quantity);
  const averageOf = (price: "floor" | "worth") =>
    offered ? sum(hedges, (hedge) => hedge.quantity * hedge[price]) / offered : 0;

  const describe = (quantity: number, value: number) => {
    // A rounded cost of a unit would lose hundreds of dollars on millions of pounds.
    const profit =
      totalCost === null || !production ? null : value - (quantity * totalCost) / production;
    return {
      percentage: production ? round((100 * quantity) / production) : 0,
      profit: profit && round(profit),
      profitPerAcre: profit && round(profit / crop.acresPlanted),
      profitPerUnit: profit && quantity ? round(profit / quantity, 4) : null,
      quantity: round(quantity),
      value: round(value),
      valuePerUnit: quantity ? round(value / quantity, 4) : null,
    };
  };

  const sold = sum(cash, ({ quantityPriced }) => quantityPriced);
  const revenue = sum(cash, ({ pricedValue }) => pricedValue);
  const hedged = Math.min(offered, Math.max(0, production - sold));
  const rest = Math.max(0, production - sold - hedged);
  const worthOfHedged = hedged * averageOf("worth");
  const worthOfRest = rest * getCashPrice(crop, records);
  const worth = revenue + worthOfHedged + worthOfRest;
  return {
    hedged: {
      ...describe(hedged, worthOfHedged),
      valuePerUnitMin: hedged ? round(averageOf("floor"), 4) : null,
    },
    marketed: describe(sold + hedged, revenue + worthOfHedged),
    sold: describe(sold, revenue),
    // Who has sold more than will grow still grows no more.
    total: {
      ...describe(Math.max(production, sold), worth),
      percentage: 100,
      quantity: round(production),
    },
    unprotected: {
      ...describe(rest, worthOfRest),
      valuePerUnit: round(getCashPrice(crop, records), 4),
    },
  };
};

/** What the futures and options that nobody has closed would gain today, or did gain at their end. */
export const getBrokerageGainLoss = (crop: MarketedCropRecord, records: Records) => {
  const { futures, options } = listContracts(crop, records);
  return round(
    sum(futures, (contract) => valueFutures(contract).mtm ?? 0) +
      sum(options, (contract) => valueOptions(contract).mtm ?? 0),
  );
};

/** How much of a crop is sold by contract, and how much of it futures and options guard, in whole percents. */
export const getProductionStats = (crop: MarketedCropRecord, records: Records) => {
  const production = crop.acresPlanted * crop.averageYield;
  const describe = (quantity: number) => ({
    percentage: production ? round((100 * quantity) / production, 0) : 0,
    quantity: round(quantity),
  });
  const { cash, futures, options } = listContracts(crop, records);
  const quantityOf = ({ quantity }: { quantity?: number | null }) => quantity ?? 0;
  return {
    cash: describe(sum(cash, (one) => quantityOf(one) - (one.quantityCanceled ?? 0))),
    futures: describe(sum(futures.filter(limitsDownside), quantityOf)),
    options: describe(sum(options.filter(limitsDownside), quantityOf)),
    total: describe(production),
  };
};

export const getGoals = (crop: MarketedCropRecord, records: Records) => {
  const production = crop.acresPlanted * crop.averageYield;
  const { percentage, quantity } = getPosition(crop, records).marketed;
  return crop.goals.map(({ dueDate, targetPercentMarketed: target }) => {
    const targetQuantity = round((production * target) / 100);
    const isDue = dueDate < fromDay(today());
    return {
      bushelsMarketed: quantity,
      bushelsRemaining: Math.max(0, round(targetQuantity - quantity)),
      dueDate,
      percentMarketed: percentage,
      status: quantity >= targetQuantity ? "MET" : isDue ? "OVERDUE" : "UNMET",
      targetBushelsMarketed: targetQuantity,
      targetPercentMarketed: target,
    };
  });
};
