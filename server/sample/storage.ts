import { roundDecimal } from "@/lib/decimal";
import { toDay } from "../calendar.ts";
import type { CropRecord, CropValues } from "../domains/fields/cropRules.ts";
import { inventoryNodeOf } from "../domains/inventoryNode.ts";
import { getCashPrice } from "../simulation/market/bids.ts";
import { elevators } from "../simulation/market/elevators.ts";
import { getFrontMonth } from "../simulation/market/months.ts";
import { minuteOfDay } from "../simulation/market/prices.ts";
import type { Sample } from "./sample.ts";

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
  /** When the first truck leaves the field. */
  start: string;
  /** What a truck holds, in bushels. */
  truck: number;
  /** An acre, where nobody has measured it. */
  yields: number;
  moisture: readonly [number, number];
}

const habits: Record<string, Habit> = {
  Corn: { market: "ZC", start: "10-04", truck: 940, yields: 196, moisture: [14.8, 18.9] },
  Soybeans: { market: "ZS", start: "09-24", truck: 880, yields: 57, moisture: [11.4, 13.6] },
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

/** The last harvest: into the bins while there is room, then straight to town. */
export const plantStorage = (sample: Sample) => {
  const { records, random, day } = sample;
  const today = day(0);
  const thisYear = Number(today.slice(0, 4));
  const cropYear = today > `${thisYear}-${harvestEnd}` ? thisYear : thisYear - 1;
  const logLoad = createScale(sample);
  const storage = bins.map(({ grain, ...values }) => {
    const { id } = records.create("Bin", { notes: null, rented: false, ...values });
    return { grain, node: inventoryNodeOf(id), capacity: values.capacity ?? 0, held: 0 };
  });
  const [firstBuyer, ...otherBuyers] = buyers.map((buyer) => {
    const { id } = records.create("GrainBuyer", { notes: null, public: false, ...buyer });
    return { name: buyer.name, node: inventoryNodeOf(id) };
  });
  let count = 0;

  for (const [grain, habit] of Object.entries(habits)) {
    const { market, moisture, truck } = habit;
    const [commodity] = records.list("Commodity", { name: grain });
    const crops = records.list<CropValues>("Crop", { cropYear, commodity: commodity?.id });
    const commodityId = commodity?.id;
    const firstDay = `${cropYear}-${habit.start}`;
    for (const [index, crop] of crops.entries()) {
      if (count >= mostLoads) break;
      const bushels = (crop.acreage ?? 0) * yieldOf(crop, habit, sample);
      const date = addDays(firstDay, Math.floor((index * 30) / crops.length));
      for (const amount of fillTrucks(bushels, habit, sample)) {
        const bin = storage.find((one) => one.grain === grain && one.held + amount < one.capacity);
        if (bin) bin.held += amount;
        logLoad({
          amount,
          commodityId,
          date,
          destinationId: bin?.node ?? firstBuyer.node,
          moisture: Math.round(random.between(...moisture) * 10) / 10,
          price: bin ? null : priceOn(date, market, firstBuyer.name),
          sourceId: inventoryNodeOf(crop.id),
        });
        count++;
      }
    }

    // Through the winter and after, a truck a fortnight goes to town.
    for (let date = `${cropYear}-12-01`; date <= today; date = addDays(date, 14)) {
      const bin = storage.find((one) => one.grain === grain && one.held >= truck);
      if (!bin) break;
      bin.held -= truck;
      const buyer = random.pick(otherBuyers);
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
