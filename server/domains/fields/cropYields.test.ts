/*
 * Puts one corn crop through profit and loss, the costs report and the crops download, and checks
 * that they tell its yield by the same rule. `plantCorn` stores the field, the crop and what is
 * expected of it, and hands back functions that add loads, finished or planned work and a yield
 * map. The table adds such records first, then sets the clock, then reads all three. The clock
 * matters because loads count as incomplete only until the crop's year is over.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { type Farm, openFarm } from "../../../test/farm.ts";
import { crops } from "../accountData/landTables.ts";
import { inventoryNodeOf } from "../inventoryNode.ts";
import { getProfitAndLoss } from "../profitAndLoss/profitAndLoss.ts";
import { costsReport } from "../reports/costsReport.ts";
import { readGiven } from "../reports/given.ts";

/** Before the sample farm's own records. */
const year = 2015;

let farm: Farm;
beforeEach(async () => {
  farm = await openFarm();
});
afterEach(() => {
  // The table's cases leave the date in 2015 or 2016. The next farm must be opened under the real
  // one.
  vi.useRealTimers();
});

/** 100 acres of corn, of which the farm expects 200 bushels an acre. */
const plantCorn = (values: object = {}) => {
  const visit = farm.visit();
  const [corn] = visit.records.list("Commodity", { name: "Corn" });
  const field = visit.create("Field", { acreage: 100, name: "Far Forty" });
  const crop = visit.create("Crop", {
    ...{ acreage: 100, commodity: corn?.id, cropYear: year, field: field.id },
    ...values,
  });
  // The expectation of 200 bushels an acre is kept here and not on the crop. At a price of 4 on
  // 100 acres, each bushel an acre is worth 400 in revenue.
  visit.create("MarketedCrop", {
    ...{ acresPlanted: 100, averageYield: 200, commodity: corn?.id, name: "Corn", year },
    ...{ disableExchangePricing: true, fields: [field.id], harvestPrice: 4 },
  });
  // A load belongs to the crop through the inventory node it came from, not through a crop id.
  const haul = (amount: number, commodityId = corn?.id) =>
    farm.records().create("Load", {
      ...{ amount, amountUnit: "bu", commodityId, date: `${year}-10-01` },
      sourceId: inventoryNodeOf(crop.id),
    });
  // Work without acres counts as done on all 100 of them, so one such harvest that is DONE
  // completes the crop.
  const harvest = (status: string, acreage?: number) => {
    const type = visit.create("ActivityType", { category: "HARVESTING", name: "Combining" }).id;
    const work = { acreage, crop: crop.id, date: `${year}-10-01`, inputs: [], status, type };
    visit.records.create("Activity", work);
  };
  // Only a layer of this type is read as the crop's yield map.
  const map = (amount: number) =>
    farm.records().create("FieldLayer", {
      ...{ crop: crop.id, date: `${year}-10-01`, field: field.id, type: "yield.512" },
      details: { avg_yield: amount },
    });
  return { harvest, haul, map };
};

/**
 * A yield on the crop itself goes before loads and map, even when its amount is 0.
 */
const declared = {
  yieldStoredAmount: 150,
  yieldStoredRate: "PER_ACRE",
  yieldStoredUnit: "BUSHEL",
};

// Loads are told in bushels and results in bushels an acre: 900 on 100 acres are 9, and 20,000
// with 1000 are 210. The worked acres 10, 49.9 and 40.1 come to 100, which ends the harvest; 10
// alone don't.
it.each<{
  case: string;
  crop?: object;
  day?: string;
  loads?: number[];
  mapped?: number;
  work?: string;
  /** The acres of each day's completed work. */
  worked?: number[];
  /**
   * What the books and the costs report go by, which may be the expectation.
   */
  reckoned: number;
  /**
   * What the download tells, which is a record or nothing, never the expectation.
   */
  recorded?: number;
}>([
  { case: "what is expected, before the harvest", reckoned: 200 },
  { case: "what is expected, while loads come in", loads: [900], reckoned: 200, recorded: 9 },
  {
    case: "what is expected, while the work is planned",
    loads: [900],
    work: "PLANNED",
    reckoned: 200,
    recorded: 9,
  },
  { case: "the loads, once they exceed that", loads: [20_000, 1000], reckoned: 210, recorded: 210 },
  {
    case: "the loads, once the work is done",
    loads: [9000],
    work: "DONE",
    reckoned: 90,
    recorded: 90,
  },
  {
    case: "what is expected, after the first day of combining",
    loads: [900],
    worked: [10],
    reckoned: 200,
    recorded: 9,
  },
  {
    case: "the loads, once all acres are combined",
    loads: [900, 8100],
    worked: [10, 49.9, 40.1],
    reckoned: 90,
    recorded: 90,
  },
  {
    case: "the loads, after the year",
    day: "2016-01-10",
    loads: [9000],
    reckoned: 90,
    recorded: 90,
  },
  {
    case: "what its map tells, where nobody has weighed it",
    mapped: 180,
    work: "DONE",
    reckoned: 180,
    recorded: 180,
  },
  {
    case: "the loads, whatever its map tells",
    loads: [9000],
    mapped: 180,
    work: "DONE",
    reckoned: 90,
    recorded: 90,
  },
  {
    case: "what was entered, whatever was hauled",
    crop: declared,
    loads: [21_000],
    reckoned: 150,
    recorded: 150,
  },
  {
    case: "nothing, of a lost crop that was hauled",
    crop: { ...declared, yieldStoredAmount: 0 },
    loads: [900],
    mapped: 180,
    reckoned: 0,
    recorded: 0,
  },
])(
  "a crop yields $case",
  ({ crop, day, loads = [], mapped, work, worked = [], reckoned, recorded }) => {
    const { harvest, haul, map } = plantCorn(crop);
    for (const load of loads) haul(load);
    if (mapped) map(mapped);
    if (work) harvest(work);
    for (const acres of worked) harvest("DONE", acres);
    // Under the real date the crop's year would be long over and its loads always final. Only
    // `Date` is faked, so other timers run on.
    vi.useFakeTimers({ now: new Date(`${day ?? "2015-10-05"}T12:00:00`), toFake: ["Date"] });

    const visit = farm.visit();
    const books = getProfitAndLoss(year, visit.records)?.commodityCrops[0];
    expect(books).toMatchObject({ revenueTotal: reckoned * 400, yieldPerAcre: reckoned });
    // The page marks what is only expected.
    const isExpected = books?.fieldCrops[0]?.yieldStoredAmount === undefined;
    // A lost crop has a stored amount of 0, which isn't undefined, so it isn't marked as expected.
    expect(isExpected).toBe(recorded !== reckoned);
    const costs = costsReport.run(readGiven(new URLSearchParams({ year: String(year) })), visit);
    expect(costs.rows[0]).toMatchObject({ field: "Far Forty", yield: reckoned });
    const downloaded = crops.write(visit).rows.find(({ field }) => field === "Far Forty");
    expect(downloaded?.perAcre).toBe(recorded);
  },
);

it("counts no grain from before the field's crop was another one, as on the field's page", () => {
  const { harvest, haul } = plantCorn();
  const [soybeans] = farm.records().list("Commodity", { name: "Soybeans" });
  // If these counted too, 12,000 bushels on 100 acres would give 120 an acre instead of 90.
  haul(3000, soybeans?.id);
  haul(9000);
  harvest("DONE");
  const books = getProfitAndLoss(year, farm.records())?.commodityCrops[0];
  expect(books?.fieldCrops[0]).toMatchObject({ yieldPerAcre: 90 });
});
