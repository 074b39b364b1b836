import sumBy from "lodash-es/sumBy.js";
import { roundDecimal } from "@/lib/decimal";
import { toDay } from "../calendar.ts";
import type { ActivityValues } from "../domains/activities/activityRecords.ts";
import type { CropRecord, CropValues } from "../domains/fields/cropRules.ts";
import { inventoryNodeOf } from "../domains/inventoryNode.ts";
import { getCashPrice } from "../simulation/market/bids.ts";
import { elevators } from "../simulation/market/elevators.ts";
import { getFrontMonth } from "../simulation/market/months.ts";
import { minuteOfDay } from "../simulation/market/prices.ts";
import type { Sample } from "./sample.ts";
import { createLookup } from "./work/createLookup.ts";

const bins = [
  { name: "Bin 1", group: "Home Place", capacity: 48_000, grain: "Corn" },
  { name: "Bin 2", group: "Home Place", capacity: 48_000, grain: "Corn" },
  { name: "Bin 3", group: "Home Place", capacity: 30_000, grain: "Corn" },
  { name: "Bin 10", group: "Home Place", capacity: 18_000, grain: "Soybeans" },
  { name: "North 1", group: "North Farm", capacity: 36_000, grain: "Corn" },
  { name: "North 2", group: "North Farm", capacity: 22_000, grain: "Soybeans" },
  { name: "Wet bin", group: null, capacity: 8_000 },
  {
    name: "Nelson's old crib",
    group: null,
    capacity: null,
    rented: true,
    notes: "Only for oats. Mind the third step.",
  },
];

const buyers = [
  { name: "Heartland Cooperative", city: "Nevada", state: "IA", phone: "515-555-0142" },
  { name: "Des Moines Terminal", city: "Des Moines", state: "IA", phone: "515-555-0190" },
  { name: "Prairie Ethanol", city: "Nevada", state: "IA" },
];

interface Habit {
  market: string;
  /** What a truck holds, in bushels. */
  truck: number;
  /** An acre, where nobody has measured it. */
  yields: number;
  moisture: readonly [number, number];
}

const habits: Record<string, Habit> = {
  Corn: { market: "ZC", truck: 940, yields: 196, moisture: [14.8, 18.9] },
  Soybeans: { market: "ZS", truck: 880, yields: 57, moisture: [11.4, 13.6] },
};

/** By this day all grain is in. */
const harvestEnd = "11-08";
const mostLoads = 3000;

const addDays = (day: string, count: number) => {
  const date = new Date(day);
  date.setUTCDate(date.getUTCDate() + count);
  return date.toISOString().slice(0, 10);
};

type YieldMap = { details: { avg_yield?: number } };

/** What has left a field is what the farm's books and its combine tell of it. */
const yieldOf = (crop: CropRecord, { yields }: Habit, { records, random }: Sample) =>
  crop.yieldStoredAmount ??
  records.related<YieldMap>("FieldLayer", "crop", crop.id).find(({ details }) => details.avg_yield)
    ?.details.avg_yield ??
  yields * random.between(0.92, 1.08);

/** Parts bushels into trucks that are about as full as each other. */
const fillTrucks = (bushels: number, { truck }: Habit, { random }: Sample) => {
  const trucks = Math.max(1, Math.round(bushels / truck));
  let rest = Math.round(bushels);
  return Array.from({ length: trucks }, (_, index) => {
    const isLast = index === trucks - 1;
    const amount = isLast
      ? rest
      : Math.round((rest / (trucks - index)) * random.between(0.96, 1.04));
    rest -= amount;
    return amount;
  });
};

/** What a buyer pays on that day, to the cent. The nearest elevator stands for those that tell no price. */
const priceOn = (date: string, market: string, name: string) => {
  const buyer = elevators.find((one) => one.name === name) ?? elevators[0];
  const day = toDay(date);
  return roundDecimal(getCashPrice(buyer, getFrontMonth(market, day), minuteOfDay(day)), 2);
};

const createScale = ({ records, random }: Sample) => {
  const drivers = records.list("Person", { role: ["admin", "contributor"] });
  let ticket = 40_210;
  return (load: object) => {
    ticket += random.whole(1, 9);
    const person = random.pick(drivers);
    records.create("Load", {
      amountUnit: "bu",
      moisture: null,
      notes: null,
      personId: person.id,
      price: null,
      ticketNumber: String(ticket),
      ...load,
    });
  };
};

/** Counts days between two trips to town. */
const FORTNIGHT = 14;

/** The days on which stored grain goes to town, from winter until the bins have room for the next harvest. */
const listTrips = (cropYear: number) => {
  const [first, last] = [`${cropYear}-12-01`, `${cropYear + 1}-09-01`];
  const trips: string[] = [];
  for (let date = first; date <= last; date = addDays(date, FORTNIGHT)) trips.push(date);
  return trips;
};

/** Until then a truck a trip is enough. */
const clearance = "07-01";

/** By crop, the day on which it was harvested, as the farm's books tell it. */
const listHarvests = ({ records }: Sample) => {
  const type = createLookup(records, ["ActivityType"])("Harvesting");
  const harvests = records.list<ActivityValues>("Activity", { status: "DONE", type });
  return new Map(harvests.map(({ crop, date }) => [crop, date]));
};

/**
 * The last harvest, and what is in of this year's: into the bins while there is room, then straight to
 * town. In summer the bins are cleared.
 */
export const plantStorage = (sample: Sample) => {
  const { records, random, day } = sample;
  const today = day(0);
  const thisYear = Number(today.slice(0, 4));
  const isAllIn = today > `${thisYear}-${harvestEnd}`;
  const logLoad = createScale(sample);
  const harvests = listHarvests(sample);
  const storage = bins.map(({ grain, ...values }) => {
    const { id } = records.create("Bin", { notes: null, rented: false, ...values });
    return { grain, node: inventoryNodeOf(id), capacity: values.capacity ?? 0, held: 0 };
  });
  const [firstBuyer, ...otherBuyers] = buyers.map((buyer) => {
    const { id } = records.create("GrainBuyer", { notes: null, public: false, ...buyer });
    return { name: buyer.name, node: inventoryNodeOf(id) };
  });
  let count = 0;

  const haulHarvest = (grain: string, cropYear: number, commodityId?: number) => {
    const habit = habits[grain];
    const crops = records.list<CropValues>("Crop", { cropYear, commodity: commodityId });
    for (const crop of crops) {
      const date = harvests.get(crop.id);
      if (!date || count >= mostLoads) continue;
      const bushels = (crop.acreage ?? 0) * yieldOf(crop, habit, sample);
      for (const amount of fillTrucks(bushels, habit, sample)) {
        const bin = storage.find((one) => one.grain === grain && one.held + amount < one.capacity);
        if (bin) bin.held += amount;
        logLoad({
          amount,
          commodityId,
          date,
          destinationId: bin?.node ?? firstBuyer.node,
          moisture: Math.round(random.between(...habit.moisture) * 10) / 10,
          price: bin ? null : priceOn(date, habit.market, firstBuyer.name),
          sourceId: inventoryNodeOf(crop.id),
        });
        count++;
      }
    }
  };

  const sellStored = (grain: string, cropYear: number, commodityId?: number) => {
    const { market, truck } = habits[grain];
    const own = storage.filter((bin) => bin.grain === grain);
    // The last of it stays, and the next harvest goes on top.
    const spareTrucks = (held: number) => Math.max(0, Math.floor(held / truck) - 1);
    const trips = listTrips(cropYear);
    for (const [index, date] of trips.entries()) {
      if (date > today) return;
      const stored = sumBy(own, ({ held }) => spareTrucks(held));
      const isClearance = date > `${cropYear + 1}-${clearance}`;
      const trucks = isClearance ? Math.ceil(stored / (trips.length - index)) : 1;
      const buyer = random.pick(otherBuyers);
      for (let turn = 0; turn < trucks; turn++) {
        const bin = own.find(({ held }) => spareTrucks(held) > 0);
        if (!bin) return;
        bin.held -= truck;
        logLoad({
          amount: truck,
          commodityId,
          date,
          destinationId: buyer.node,
          price: priceOn(date, market, buyer.name),
          sourceId: bin.node,
        });
      }
    }
  };

  for (const grain of Object.keys(habits)) {
    const [commodity] = records.list("Commodity", { name: grain });
    for (const cropYear of isAllIn ? [thisYear] : [thisYear - 1, thisYear]) {
      haulHarvest(grain, cropYear, commodity?.id);
      sellStored(grain, cropYear, commodity?.id);
    }
  }
};
