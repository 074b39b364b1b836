import type { CropValues } from "../domains/fields/cropRules.ts";
import type { FieldRecord } from "../domains/fields/fieldRules.ts";
import { inventoryNodeOf } from "../domains/inventoryNode.ts";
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
  /** When the first truck leaves the field. */
  start: string;
  /** What a truck holds, in bushels. */
  truck: number;
  /** An acre. */
  yields: number;
  moisture: readonly [number, number];
  price: number;
}

const habits: Record<string, Habit> = {
  Corn: { start: "10-04", truck: 940, yields: 196, moisture: [14.8, 18.9], price: 4.12 },
  Soybeans: { start: "09-24", truck: 880, yields: 57, moisture: [11.4, 13.6], price: 10.35 },
};

/** By this day all grain is in. */
const harvestEnd = "11-08";
const mostLoads = 3000;

const addDays = (day: string, count: number) => {
  const date = new Date(day);
  date.setUTCDate(date.getUTCDate() + count);
  return date.toISOString().slice(0, 10);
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
  const [firstBuyer, ...otherBuyers] = buyers.map(
    (buyer) => records.create("GrainBuyer", { notes: null, public: false, ...buyer }).id,
  );
  let count = 0;

  for (const [grain, { start, truck, yields, moisture, price }] of Object.entries(habits)) {
    const [commodity] = records.list("Commodity", { name: grain });
    const crops = records.list<CropValues>("Crop", { cropYear, commodity: commodity?.id });
    const commodityId = commodity?.id;
    const firstDay = `${cropYear}-${start}`;
    for (const [index, crop] of crops.entries()) {
      const field = records.demand<FieldRecord>("Field", crop.field);
      const acres = crop.acreage ?? field.acreage ?? 0;
      const trucks = Math.round((acres * yields * random.between(0.92, 1.08)) / truck);
      const date = addDays(firstDay, Math.floor((index * 30) / crops.length));
      for (let each = 0; each < trucks && count < mostLoads; each++) {
        const amount = Math.round(truck * random.between(0.93, 1.02));
        const bin = storage.find((one) => one.grain === grain && one.held + amount < one.capacity);
        if (bin) bin.held += amount;
        logLoad({
          amount,
          commodityId,
          date,
          destinationId: bin?.node ?? inventoryNodeOf(firstBuyer ?? 0),
          moisture: Math.round(random.between(...moisture) * 10) / 10,
          price: bin ? null : price,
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
      logLoad({
        amount: truck,
        commodityId,
        date,
        destinationId: inventoryNodeOf(random.pick(otherBuyers)),
        price: Math.round((price + random.between(-0.2, 0.4)) * 100) / 100,
        sourceId: bin.node,
      });
    }
  }
};
