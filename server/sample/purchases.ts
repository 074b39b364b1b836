/*
 * Works back from what the activities applied to the purchases that supplied it. sumNeeds adds up
 * the amounts by crop year and product, plantPurchases adds a margin and picks a day before the
 * first use, and splitOrder parts the order into lots, which become ProductPurchase records.
 * Activities, crops and products must be planted before.
 */
import dayjs from "dayjs";
import type { ActivityValues } from "../domains/activities/activityRecords.ts";
import { amountOfInput } from "../domains/activities/inputAmounts.ts";
import type { CropValues } from "../domains/fields/cropRules.ts";
import { convertAmount } from "../domains/products/amounts.ts";
import { findProduct, measureProduct } from "../domains/products/productRecords.ts";
import { noteProductUse } from "../domains/products/productUses.ts";
import type { Sample } from "./sample.ts";

/** What a unit cost this year, in dollars, and who sells it. */
const prices: Record<string, readonly [price: number, unit: string, vendor: string]> = {
  "2,4-D LV6": [27, "GALLON", "Story Ag Supply"],
  "Acetochlor 6.4": [74, "GALLON", "Heartland Cooperative"],
  "Ammonium Sulfate Liquid": [5.4, "GALLON", "Heartland Cooperative"],
  "Anhydrous Ammonia": [785, "TON", "Heartland Cooperative"],
  "Atrazine 4L": [19.5, "GALLON", "Heartland Cooperative"],
  "Clethodim 2EC": [58, "GALLON", "Story Ag Supply"],
  "Crop Oil Concentrate": [15.25, "GALLON", "Story Ag Supply"],
  "Deltona Oats": [0.58, "POUND", "Nevada Feed & Seed"],
  "Firstlight SC": [196, "GALLON", "Heartland Cooperative"],
  "Glufosinate 280": [42, "GALLON", "Story Ag Supply"],
  "Glyphosate 5.4": [21, "GALLON", "Story Ag Supply"],
  "H108-27": [289, "SEED_80K", "Halden Seed, Jim Tate"],
  "H111-08": [297, "SEED_80K", "Halden Seed, Jim Tate"],
  "KC 25B3": [59, "SEED_140K", "Kettle Creek Seeds"],
  "KC 5907": [274, "SEED_80K", "Kettle Creek Seeds"],
  MAP: [765, "TON", "Heartland Cooperative"],
  "Meadowline 420": [6.1, "POUND", "Nevada Feed & Seed"],
  "Mesotrione 4SC": [88, "GALLON", "Story Ag Supply"],
  "Metolachlor 7.6": [61, "GALLON", "Heartland Cooperative"],
  "Podcare SC": [268, "GALLON", "Heartland Cooperative"],
  Potash: [485, "TON", "Heartland Cooperative"],
  "S24-1": [63, "SEED_140K", "Halden Seed, Jim Tate"],
  "Starter 10-34-0": [4.85, "GALLON", "Heartland Cooperative"],
  "Sumner Oats": [0.56, "POUND", "Nevada Feed & Seed"],
  "UAN 32%": [1.95, "GALLON", "Heartland Cooperative"],
  Urea: [560, "TON", "Heartland Cooperative"],
};

interface Need {
  /** The day on which it is first applied. */
  date: string;
  /**
   * In the unit that prices gives for the product, whatever units the activities used.
   */
  amount: number;
}

/** How much of each product each crop year takes, in the unit that it is bought in. */
const sumNeeds = ({ records }: Sample) => {
  // Crop year first, then product id.
  const needs = new Map<number, Map<number, Need>>();
  for (const activity of records.list<ActivityValues>("Activity")) {
    const year = records.demand<CropValues>("Crop", activity.crop).cropYear ?? 0;
    const ofYear = needs.get(year) ?? new Map<number, Need>();
    needs.set(year, ofYear);
    for (const input of activity.inputs) {
      const product = findProduct(records, input.product);
      const price = product && prices[product.name];
      // A product that has no price is left out here, and plantPurchases relies on that when it
      // reads the price again.
      if (!price) continue;
      const amount = convertAmount(
        amountOfInput(input, activity),
        input.amountUnit,
        price[1],
        measureProduct(product, records),
      );
      const need = ofYear.get(product.id) ?? { amount: 0, date: activity.date };
      need.amount += amount;
      // Activities may come in any order, so the earliest date is kept; the purchase is dated back
      // from it.
      if (activity.date < need.date) need.date = activity.date;
      ofYear.set(product.id, need);
    }
  }
  return needs;
};

interface Lot {
  /**
   * Below zero for seed that goes back, so that the lots of an order add up to the order.
   */
  amount: number;
  bought: string;
  /** What the day's price is of this year's. */
  price: number;
}

/** Large orders are half paid before New Year, and seed bags that stay closed go back. */
const splitOrder = (amount: number, bought: string, unit: string): Lot[] => {
  const lot = { amount, bought, price: 1 };
  // An order of 150 bags is bought as 156, and 6 go back 80 days later: 4 percent on top, then off
  // again. Both lots have the full price, so the refund matches what was paid.
  if (unit.startsWith("SEED") && amount > 100) {
    const back = Math.round(amount * 0.04);
    const returned = dayjs(bought).add(80, "day").format("YYYY-MM-DD");
    return [
      { ...lot, amount: amount + back },
      { ...lot, amount: -back, bought: returned },
    ];
  }
  // Seed orders of 80 to 100 units come this far too and are split like the rest. Of 200 gallons,
  // 120 are bought 75 days earlier at 95 percent of the price and 80 on the day itself. The second
  // lot is what remains after rounding, so nothing is lost.
  if (amount < 80) return [lot];
  const early = Math.round(amount * 0.6);
  const prepaid = dayjs(bought).subtract(75, "day").format("YYYY-MM-DD");
  return [
    { amount: early, bought: prepaid, price: 0.95 },
    { ...lot, amount: amount - early },
  ];
};

/** Inputs are bought before they are needed, with a little to spare. What was never bought stands in no list of prices. */
export const plantPurchases = (sample: Sample) => {
  const { day, random, records } = sample;
  const thisYear = Number(day(0).slice(0, 4));
  for (const [cropYear, needs] of sumNeeds(sample)) {
    noteProductUse(records, needs.keys(), cropYear);
    for (const [product, { amount, date }] of needs) {
      const [price, unit, vendor] = prices[String(findProduct(records, product)?.name)];
      const bought = dayjs(date).subtract(random.whole(9, 70), "day").format("YYYY-MM-DD");
      // Prices fall by 4 percent of this year's for each year back: 0.96 for last year's crop, and
      // 1.04 for next year's.
      const yearly = 1 - 0.04 * (thisYear - cropYear);
      // Rounded up after the margin of 1 to 8 percent, so an order is never less than the need:
      // 61.3 times 1.04 is 63.75, and 64 are ordered.
      const order = Math.ceil(amount * random.between(1.01, 1.08));
      for (const lot of splitOrder(order, bought, unit)) {
        // Lots are checked one by one: an early part may be in the books while the rest of the
        // order, or the return of seed, is still to come.
        if (lot.bought > day(0)) continue;
        // The cost is for one unit, not for the lot, in whole cents: 21 dollars for last year's
        // crop, bought early, is 21 × 0.96 × 0.95 = 19.152, stored as 19.15.
        records.create("ProductPurchase", {
          amountTotal: lot.amount,
          amountUnit: unit,
          cost: Math.round(price * yearly * lot.price * 100) / 100,
          costRate: "PER_UNIT",
          cropYear,
          date: lot.bought,
          product,
          vendor: { name: vendor },
        });
      }
    }
  }
};
