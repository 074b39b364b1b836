/*
 * Builds the farm's grain contracts from its marketed crops, so those must be there first. Each
 * crop with a known market gets the deals listed for it by name, as far as they are booked by
 * today. A crop of the current year gets more: old closed contracts written straight to the
 * records, hedges, and sales of the last weeks. All but the old contracts and the hedges go
 * through the one seller that createSeller makes for the sample.
 */
import { toDay } from "../calendar.ts";
import type { MarketedCropRecord, MarketedCropValues } from "../domains/marketing/cropRecords.ts";
import { marketOf } from "../domains/prices/underlyings.ts";
import { elevators } from "../simulation/market/elevators.ts";
import type { Sample } from "./sample.ts";
import { createSeller } from "./trade/createSeller.ts";
import { hedge } from "./trade/hedge.ts";
import { type Deal, sales } from "./trade/sales.ts";

/**
 * Rounds to the nearest 500, but never below one load: 1,240 becomes 1,000, and 100 becomes 500.
 */
const inLoads = (quantity: number) => Math.max(500, Math.round(quantity / 500) * 500);

/** The crop's sales up to today. */
const listDeals = (crop: MarketedCropRecord, today: number) => {
  // Bookings and delivery dates in the sales table count days from January 1 of the crop year.
  const newYear = toDay(`${crop.year}-01-01`);
  let rest = Math.ceil(crop.acresPlanted * crop.averageYield);
  const production = rest;
  return sales[crop.name].flatMap(({ share, ...sale }): Deal[] => {
    const booked = newYear + sale.booked;
    // The order of the table matters: "rest" takes what the entries before it have left. Of
    // 10,300, a share of 15 is 1,545, rounded to 1,500, and leaves 8,800.
    const quantity = share === "rest" ? rest : inLoads((production * share) / 100);
    rest -= quantity;
    const [first, last] = sale.delivery;
    // Comes after the subtraction, so that a deal still ahead keeps its part and "rest" stays the
    // same whatever day it is.
    if (booked > today) return [];
    return [{ ...sale, booked, delivery: [newYear + first, newYear + last], quantity }];
  });
};

/** At harvest, or a month later once that is in. */
const deliverAfter = (booked: number, cropYear: number): Deal["delivery"] => {
  // Booked on November 1, a sale is delivered from December 1 to 31; booked in June, from October
  // 5.
  const first = Math.max(toDay(`${cropYear}-10-05`), booked + 30);
  return [first, first + 30];
};

/** A large farm sells by the truck. */
const extraSales = { small: 0, large: 40 };

/** How often a large farm has sold a crop in ten earlier years. Each sale is over, and tells one price. */
const formerSales = { small: 0, large: 1450 };

const sellFormerly = (
  { random, records, size }: Sample,
  { commodity, year }: MarketedCropValues,
  market: string,
) => {
  // If nobody buys in this market the list is empty, the index below is NaN, and the contract goes
  // without buyer and basis.
  const buyers = elevators.filter(({ basis }) => market in basis);
  for (let count = 0; count < formerSales[size]; count++) {
    const buyer = buyers[count % buyers.length];
    // Goes round the ten years from 3 to 12 before the crop's, so 1,450 sales make 145 for each.
    const cropYear = year - 3 - (count % 10);
    const month = `${cropYear}-${random.whole(10, 12)}`;
    records.create("CashContract", {
      basis: buyer?.basis[market],
      buyer: buyer?.name,
      commodity,
      contractDate: `${month}-02`,
      contractNumber: `F-${random.whole(10000, 99999)}`,
      contractPrice: random.whole(340, 490) / 100,
      contractStatus: "CLOSED",
      contractType: "CASH",
      cropYear,
      dataSource: "USER",
      deliveryEndDate: `${month}-28`,
      deliveryStartDate: `${month}-05`,
      enabled: true,
      quantity: 950 * random.whole(1, 9),
    });
  }
};

/** How the farm has sold its crops so far. */
export const plantContracts = (sample: Sample) => {
  const { records, day, size } = sample;
  const today = toDay(day(0));
  const thisYear = Number(day(0).slice(0, 4));
  const sell = createSeller(sample);
  for (const crop of records.list<MarketedCropValues>("MarketedCrop")) {
    const market = marketOf(crop.commodity, records);
    if (!market) continue;
    for (const deal of listDeals(crop, today)) sell(crop, market, deal);
    // Crops of other years stop here, with only their listed deals.
    if (crop.year !== thisYear) continue;

    sellFormerly(sample, crop, market);
    hedge(sample, crop, market);
    const sellLately = (ago: number, share: number, more: Pick<Deal, "buyer" | "isLoose">) => {
      const booked = today - ago;
      const quantity = inLoads((crop.acresPlanted * crop.averageYield * share) / 100);
      const delivery = deliverAfter(booked, crop.year);
      sell(crop, market, { ...more, booked, delivery, quantity, settles: "all", type: "CASH" });
    };
    sellLately(9, 3, { buyer: "Des Moines Terminal", isLoose: true });
    // Every fourth day back to 160 days ago. Of a crop of 100,000, 0.3% is 300, which inLoads
    // raises to 500.
    for (let extra = 1; extra <= extraSales[size]; extra++) {
      sellLately(4 * extra, 0.3, { buyer: "Heartland Cooperative" });
    }
  }
};
