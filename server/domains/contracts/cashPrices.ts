import { roundDecimal } from "@/lib/decimal";
import type { Records } from "../../records.ts";
import { findMonth } from "../../simulation/market/months.ts";
import { getFuturesPrice } from "../../simulation/market/prices.ts";
import type { MarketedCropValues } from "../marketing/cropRecords.ts";
import { getUsualMonth, marketOf } from "../prices/underlyings.ts";
import type { CashRecord, PricelineRecord, PricelineValues } from "./contractRecords.ts";

interface Price {
  value: number | null;
  /** None where no price is expected either. */
  status: "Estimated" | "Final" | null;
}

/** A part of a contract with one price. */
interface Part {
  quantity: number;
  price: number | null;
  /** The market can't change it any more, but for the basis. */
  isPriced: boolean;
  isFinal: boolean;
}

const isGiven = (value?: number | null): value is number => typeof value === "number";

const settle = (value: number | null | undefined, estimate: number | null): Price =>
  isGiven(value) ? { value, status: "Final" } : { value: estimate, status: "Estimated" };

/** What is expected for a contract wherever nothing is settled. */
const getEstimates = (contract: CashRecord, records: Records) => {
  const crop = records.get<MarketedCropValues>("MarketedCrop", contract.marketedCrop);
  const market = marketOf(contract.commodity, records);
  const thisYear = new Date().getFullYear();
  const usual = market && getUsualMonth(market, contract.cropYear ?? thisYear);
  return {
    basis: crop?.harvestBasis ?? 0,
    futures: (symbol?: string | null) => {
      const month = findMonth(symbol ?? contract.underlying ?? "") ?? usual;
      return month ? getFuturesPrice(month) : null;
    },
    isTraded: market !== undefined,
    /** The price of a crop that no exchange trades. */
    price: crop?.harvestPrice ?? null,
  };
};

const sum = (...values: (number | null | undefined)[]) =>
  roundDecimal(
    values.reduce<number>((total, value) => total + (value ?? 0), 0),
    4,
  );

/** What the contract has settled holds for its lines, unless they say otherwise. */
const priceWithLine = (line: PricelineValues, contract: CashRecord, records: Records) => {
  const estimates = getEstimates(contract, records);
  const { additionalAdjustments = null } = line;
  const additional: Price = {
    value: additionalAdjustments,
    status: additionalAdjustments === null ? null : "Final",
  };
  const adjustments = line.adjustments ?? (contract.premium ? -contract.premium : null);
  const settled = line.futuresPrice ?? contract.contractPrice;
  const { isTraded } = estimates;
  const market = isTraded ? estimates.futures(line.underlying) : estimates.price;
  const price = settle(settled, contract.minPrice ?? market);
  const basis = settle(line.basis ?? contract.basis, isTraded ? estimates.basis : null);
  const expected =
    price.value === null ? null : sum(price.value, basis.value, adjustments, additional.value);
  const cash = settle(line.cashPrice, expected);
  const areAllSettled = price.status === "Final" && (basis.status === "Final" || !isTraded);
  return {
    additional,
    adjustments,
    basis,
    cash: areAllSettled ? { ...cash, status: "Final" as const } : cash,
    // Without an exchange, the contract's price is one of cash.
    futures: isTraded ? price : settle(line.futuresPrice, null),
  };
};

/** The prices of a line, each with its status. */
export const priceLine = (line: PricelineRecord, records: Records) =>
  priceWithLine(line, records.demand("CashContract", line.contractId), records);

const byContract = (contract: CashRecord, quantity: number, records: Records): Part => {
  const { basis, contractPrice, minPrice, premium } = contract;
  const estimates = getEstimates(contract, records);
  const settled = contractPrice ?? minPrice;
  const price = settled ?? (estimates.isTraded ? estimates.futures() : estimates.price);
  const expectedBasis = estimates.isTraded ? estimates.basis : 0;
  return {
    quantity,
    price: price === null ? null : sum(price, basis ?? expectedBasis, -(premium ?? 0)),
    isPriced: isGiven(settled),
    isFinal: isGiven(contractPrice) && (isGiven(basis) || !estimates.isTraded),
  };
};

const byLine = (line: PricelineRecord, contract: CashRecord, records: Records): Part => {
  const { cash, futures } = priceWithLine(line, contract, records);
  return {
    quantity: line.quantityPriced ?? 0,
    price: cash.value,
    isPriced: [cash.status, futures.status].includes("Final") || isGiven(contract.minPrice),
    isFinal: cash.status === "Final",
  };
};

const total = (parts: readonly Part[]) =>
  parts.reduce((quantity, part) => quantity + part.quantity, 0);

const worthOf = (parts: readonly Part[]) =>
  parts.reduce((value, part) => value + part.quantity * (part.price ?? 0), 0);

/** The price of a unit, exactly: rounded, it would lose cents in a large contract. */
const average = (parts: readonly Part[]) => {
  const quantity = total(parts);
  return quantity ? worthOf(parts) / quantity : null;
};

const roundPrice = (price: number | null) => (price === null ? null : roundDecimal(price, 4));

/** What a cash contract comes to: by its lines, and by itself where no line says more. */
export const priceContract = (contract: CashRecord, records: Records) => {
  const quantity = Math.max(0, (contract.quantity ?? 0) - (contract.quantityCanceled ?? 0));
  const lines = records
    .related<PricelineValues>("Priceline", "contractId", contract.id)
    .map((line) => byLine(line, contract, records));
  const rest = byContract(contract, Math.max(0, quantity - total(lines)), records);
  const parts = rest.quantity || !lines.length ? [...lines, rest] : lines;
  const priced = parts.filter(({ isPriced }) => isPriced);
  // More may have been priced before some of the contract was canceled.
  const quantityPriced = Math.min(total(priced), quantity);
  const pricedValue = quantityPriced && (worthOf(priced) * quantityPriced) / total(priced);
  const netPrice = average(parts) ?? rest.price;
  return {
    averagePricedValue: roundPrice(average(priced)),
    isFinal: parts.every(({ isFinal }) => isFinal) && quantityPriced >= quantity,
    netPrice: roundPrice(netPrice),
    /** What the priced part brings. */
    pricedValue: roundDecimal(pricedValue, 2),
    quantity,
    quantityPriced,
    revenue: netPrice === null ? null : roundDecimal(netPrice * quantity, 2),
  };
};
