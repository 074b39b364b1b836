/*
 * Turns a deal into a cash contract and, as soon as it has a price, a priceline. The outer call
 * creates one delivery location for each elevator and fixes today's date; the function it returns
 * then handles one deal per call and shares both. The contract is created first because scale
 * tickets and the priceline carry its id.
 */
import { fromDay, toDay } from "../../calendar.ts";
import type { CashValues, PricelineValues } from "../../domains/contracts/contractRecords.ts";
import type { MarketedCropRecord } from "../../domains/marketing/cropRecords.ts";
import { elevators } from "../../simulation/market/elevators.ts";
import { getFrontMonth } from "../../simulation/market/months.ts";
import { getFuturesPrice, minuteOfDay } from "../../simulation/market/prices.ts";
import type { Sample } from "../sample.ts";
import type { Deal } from "./sales.ts";
import { weighLoads } from "./weighLoads.ts";

const plantLocations = ({ records }: Sample) =>
  new Map(
    elevators.map(({ city, name }) => {
      const { id } = records.create("PricelineLocation", { publicName: `${name}, ${city}` });
      return [name, id];
    }),
  );

/** Returns the way to sell grain that trades on an exchange. */
export const createSeller = (sample: Sample) => {
  const { day, random, records } = sample;
  const locations = plantLocations(sample);
  const today = toDay(day(0));

  return (crop: MarketedCropRecord, market: string, deal: Deal) => {
    const { booked, buyer, isImported, quantity, settles } = deal;
    const [first, last] = deal.delivery;
    // Both ends of the delivery belong to it. On day 300, a delivery from 300 to 310 has started,
    // and one that ends on 300 is not done until 301.
    const [isStarted, isDone] = [first <= today, last < today];
    const delivery = { deliveryEndDate: fromDay(last), deliveryStartDate: fromDay(first) };
    const month = getFrontMonth(market, last);
    const basis = elevators.find(({ name }) => name === buyer)?.basis[market] ?? null;
    // Until delivery starts, a basis deal keeps its basis on the contract and gets no priceline.
    // Afterwards the contract's basis is null and the priceline holds it, so the two are never
    // filled together.
    const isOpenPriced = settles === "basis" && !isStarted;

    const contract: CashValues = {
      ...delivery,
      basis: isOpenPriced ? basis : null,
      buyer,
      commodity: crop.commodity,
      contractDate: fromDay(booked),
      contractNumber: `${buyer.slice(0, 2).toUpperCase()}-${random.whole(10000, 99999)}`,
      contractStatus: isDone ? "CLOSED" : "OPEN",
      contractType: deal.type,
      cropYear: crop.year,
      dataSource: isImported ? "PARTNER" : "USER",
      enabled: true,
      marketedCrop: deal.isLoose ? null : crop.id,
      notes: null,
      product: deal.product ?? null,
      quantity,
      quantityCanceled: 0,
      underlying: month.symbol,
    };
    const { id: contractId } = records.create("CashContract", contract);
    if (isStarted) weighLoads(sample, contractId, deal, crop.commodity);
    if (isOpenPriced) return;

    // A basis deal takes its futures price on the first day of delivery, any other deal on the day
    // of booking.
    const priced = settles === "basis" ? first : booked;
    // A deal that settles only futures has a null basis here until its delivery starts.
    const line: PricelineValues = {
      ...delivery,
      additionalAdjustments: isImported ? 0.02 : null,
      adjustments: 0,
      basis: settles !== "futures" || isStarted ? basis : null,
      contractId,
      deliveryLocation: locations.get(buyer),
      futuresPrice: getFuturesPrice(month, minuteOfDay(priced)),
      priceDate: fromDay(priced),
      quantityPriced: quantity,
      sequenceNumber: 1,
      underlying: month.symbol,
    };
    records.create("Priceline", line);
  };
};
