/*
 * Creates a fixed set of futures and options contracts for one crop, all on the same contract
 * month. Quantities are shares of the expected harvest in whole lots. Prices and premiums are read
 * from the simulated market at the day of each trade, so a closed position shows the result that
 * the market really gave.
 */
import { roundDecimal } from "@/lib/decimal";
import { fromDay, today } from "../../calendar.ts";
import type { FuturesValues, OptionsValues } from "../../domains/contracts/contractRecords.ts";
import { getPremium } from "../../domains/contracts/positions.ts";
import type { MarketedCropRecord } from "../../domains/marketing/cropRecords.ts";
import { getFrontMonth, getNewCropMonth } from "../../simulation/market/months.ts";
import { getFuturesPrice, minuteOfDay } from "../../simulation/market/prices.ts";
import type { Sample } from "../sample.ts";

/** Bushels in one contract of the exchange. */
const lot = 5000;

/** Three months ahead or more, so that nothing runs out while somebody looks at it. */
const findMonth = (market: string, cropYear: number) => {
  const newCrop = getNewCropMonth(market, cropYear);
  const later = today() + 90;
  // If today is day 20000, a new-crop month whose options end on day 20090 is kept; with 20089 it
  // gives way to the front month for day 20090.
  return newCrop.lastOptionsDay >= later ? newCrop : getFrontMonth(market, later);
};

/** How the farm guards a crop against falling prices. Days are counted from today. */
export const hedge = ({ day, records }: Sample, crop: MarketedCropRecord, market: string) => {
  const month = findMonth(market, crop.year);
  const minuteOf = (offset: number) => minuteOfDay(today() + offset);
  const priceOn = (offset: number) => getFuturesPrice(month, minuteOf(offset));
  const inLots = (share: number) => {
    // The share is a percentage: 1000 acres at 200 bushels and a share of 7 make 14000 bushels, or
    // 2.8 lots, which becomes 3 lots or 15000 bushels. A small crop still gets one lot.
    const quantity = (crop.acresPlanted * crop.averageYield * share) / 100;
    return Math.max(1, Math.round(quantity / lot)) * lot;
  };
  const common = {
    commodity: crop.commodity,
    contractStatus: "OPEN" as const,
    enabled: true,
    marketedCrop: crop.id,
    notes: null,
    underlying: month.symbol,
  };

  const futures: FuturesValues[] = [
    {
      ...common,
      contractDate: day(-97),
      contractPrice: priceOn(-97),
      contractType: "SHORT_FUTURES",
      quantity: inLots(7),
    },
    {
      ...common,
      contractDate: day(-28),
      contractPrice: priceOn(-28),
      contractType: "LONG_FUTURES",
      enabled: false,
      quantity: inLots(2),
    },
    {
      ...common,
      contractDate: day(-240),
      contractPrice: priceOn(-240),
      contractStatus: "CLOSED",
      contractType: "SHORT_FUTURES",
      quantity: inLots(5),
      settlementPrice: priceOn(-120),
    },
  ];
  // Futures run to the last day of the month, while the options below end on its last options day.
  const expirationDate = fromDay(month.lastDay);
  for (const one of futures) records.create("FuturesContract", { ...one, expirationDate });

  const buy = (
    contractType: OptionsValues["contractType"],
    above: number,
    share: number,
    bought: number,
    sold?: number,
  ) => {
    // The strike is set from the futures price on the day of purchase. With a price of 4.50, an
    // `above` of 0.12 gives 5.04 before rounding.
    const strikePrice = roundDecimal(priceOn(bought) * (1 + above), 1);
    const option = { ...common, contractType, quantity: inLots(share), strikePrice };
    const premiumOn = (offset: number) => getPremium(option, minuteOf(offset)) ?? 0;
    const premium = roundDecimal(premiumOn(bought), 2);
    // Without `sold` the option stays open and has no revenue impact. With it, a premium that went
    // from 0.30 to 0.42 on 5000 bushels brings in 600. That sign fits a bought option, and only a
    // LONG_PUT is given a sale day.
    records.create("OptionsContract", {
      ...option,
      contractDate: day(bought),
      expirationDate: fromDay(month.lastOptionsDay),
      premium,
      ...(sold !== undefined && {
        contractStatus: "CLOSED",
        revenueImpact: Math.round((premiumOn(sold) - premium) * option.quantity),
      }),
    });
  };
  buy("LONG_PUT", 0, 9, -60);
  buy("SHORT_CALL", 0.12, 5, -60);
  buy("LONG_PUT", 0, 5, -230, -110);
};
