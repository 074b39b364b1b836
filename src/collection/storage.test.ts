/*
 * Checks how bins, buyers and loads are kept, added up and stored. The collections are shared by
 * the whole module, so they are filled anew before each test. The first tests work on rows in
 * memory: `log` turns short tuples into dated loads, and the collection derives balances, dates,
 * deliveries and yields from them. The last ones open a farm, sign in, and cut or lose requests to
 * see what a save leaves in the collection and in the farm's records.
 */
import { openFarm } from "@test/farm";
import dayjs from "dayjs";
import { beforeEach, expect, it } from "vitest";
import type { NodeCrop } from "@/collection/graphql/fieldCrops";
import { InventoryTransactionModel } from "@/model/inventory_transaction";
import { BinsCollection } from "./bins";
import { BuyersCollection } from "./buyers";
import { InventoryTransactionsCollection as Loads } from "./inventory_transactions";

const [corn, beans] = [1, 2];
/**
 * Inventory nodes, which loads point to, are not the ids of the records: node 11 belongs to the
 * bin with id 1.
 */
const [bin, otherBin, buyer, crop] = [11, 12, 13, 14];
/**
 * Pounds per bushel, by commodity: 56 lb count as one bushel of corn, but as less than one of
 * beans.
 */
const bushelSizes: Record<number, number> = { [corn]: 56, [beans]: 60 };
const getBushelSize = (commodity: number) => bushelSizes[commodity];

const field = { id: 5, name: "North 40", group: { id: 6, name: "Home Place" } };
const fieldCrop = {
  id: 4,
  inventoryNodeId: crop,
  acreage: 10,
  commodity: { bushelSize: 56, defaultYieldUnit: "BUSHEL" },
  field,
} as NodeCrop;
const getCrop = (node: number) => (node === crop ? fieldCrop : undefined);

type Row = [
  source: number | null,
  destination: number | null,
  amount: number,
  unit?: string,
  commodity?: number,
  more?: object,
];

/** One load a day, in their order. */
const log = (...rows: Row[]) =>
  Loads.reset(
    rows.map(
      ([source_id, destination_id, amount, amount_unit = "bu", commodity_id = corn, more], i) => ({
        ...{ id: i + 1, date: `2023-10-0${i + 1}`, amount, amount_unit, commodity_id },
        ...{ source_id, destination_id, ...more },
      }),
    ),
  );

beforeEach(() => {
  // Mixed case, numbers within names, capacity as text, as a number or absent, and an empty group
  // are all here on purpose, as later expectations rest on them.
  BinsCollection.reset([
    { id: 1, inventory_node_id: bin, name: "Bin 10", capacity: "1000", group: "West" },
    { id: 2, inventory_node_id: otherBin, name: "bin 2", group: "10" },
    { id: 3, inventory_node_id: 15, name: "Bin 1", capacity: 4, group: "2" },
    { id: 4, inventory_node_id: 16, name: "Wet bin", group: "" },
  ]);
  BuyersCollection.reset([{ id: 1, inventory_node_id: buyer, name: "Coop", city: "Nevada" }]);
  Loads.reset([]);
});

it("keeps bins by name, and tells their groups and capacity", () => {
  expect(BinsCollection.models.map((one) => one.get("name"))).toEqual([
    "Bin 1",
    "bin 2",
    "Bin 10",
    "Wet bin",
  ]);
  // Groups sort by number, so "2" comes before "10", and the empty group is left out.
  expect(BinsCollection.getGroups()).toEqual(["2", "10", "West"]);
  // The text "1000" and the number 4 add up to 1004; bins without a capacity add nothing.
  expect(BinsCollection.getTotalCapacity()).toBe(1004);
});

it("keeps the newest load first, also when a date changes", () => {
  // Loads 2 and 3 share a day, so the higher id counts as newer.
  log([null, bin, 1], [null, bin, 2], [null, bin, 3, "bu", corn, { date: "2023-10-02" }]);
  expect(Loads.models.map(({ id }) => id)).toEqual([3, 2, 1]);
  Loads.get(1)?.set("date", "2023-11-01");
  expect(Loads.models.map(({ id }) => id)).toEqual([1, 3, 2]);
});

// A balance runs through the loads from oldest to newest and never drops below zero: 100 in, 150
// out and 20 in leave 20, not -30. Another commodity starts it afresh. Weights go through pounds:
// 28 ton are 56,000 lb, or 1,000 bu of corn, of which 950 leave 50. One ton, 56 lb and 896 oz make
// 2000 + 56 + 56 = 2112 lb.
it.each<[string, Row[], number, number | undefined]>([
  ["nothing", [], 0, undefined],
  [
    "what came and stayed",
    [
      [crop, bin, 100],
      [bin, buyer, 40],
    ],
    60,
    corn,
  ],
  [
    "what came after it was emptied",
    [
      [null, bin, 100],
      [bin, null, 150],
      [null, bin, 20],
    ],
    20,
    corn,
  ],
  [
    "only the newest commodity",
    [
      [null, bin, 100],
      [null, bin, 40, "bu", beans],
    ],
    40,
    beans,
  ],
  [
    "bushels and pounds together",
    [
      [null, bin, 1],
      [null, bin, 100, "lbs"],
    ],
    156 / 56,
    corn,
  ],
  [
    "other weights",
    [
      [null, bin, 1, "ton"],
      [null, bin, 56, "lb"],
      [null, bin, 896, "oz"],
    ],
    2112 / 56,
    corn,
  ],
  [
    "the rest of what came in by weight and left in bushels",
    [
      [null, bin, 28, "ton"],
      [bin, null, 950],
    ],
    50,
    corn,
  ],
  [
    "nothing any more when all that came in bushels left by weight",
    [
      [null, bin, 1000],
      [bin, null, 28, "ton"],
    ],
    0,
    undefined,
  ],
  [
    "no load in an unknown unit",
    [
      [null, bin, 10],
      [null, bin, 10, "wagon"],
    ],
    10,
    corn,
  ],
  [
    "fractions without loss",
    [
      [null, bin, 0.1, "lb"],
      [null, bin, 0.2, "lb"],
      [null, bin, 55.7, "lb"],
    ],
    1,
    corn,
  ],
])("a bin holds %s", (_, rows, balance, commodity) => {
  log(...rows);
  expect(Loads.getNodeBalance(bin, "bu", false, getBushelSize)).toBeCloseTo(balance, 8);
  // An empty bin has no commodity, even if loads have passed through it.
  expect(Loads.getNodeCommodityId(bin, getBushelSize)).toBe(commodity);
});

it("takes loads of one day in the order of their ids", () => {
  const sameDay = { date: "2023-10-01" };
  // In before out leaves nothing. The other way round, the bin is already empty when 10 bu leave,
  // so the 10 that come afterwards stay.
  log([null, bin, 10, "bu", corn, sameDay], [bin, null, 10, "bu", corn, sameDay]);
  expect(Loads.getNodeBalance(bin)).toBe(0);
  log([bin, null, 10, "bu", corn, sameDay], [null, bin, 10, "bu", corn, sameDay]);
  // Without a unit and bushel sizes passed in, 10 bu read as 600, so at 60 to the bushel and not
  // at the 56 given for corn above.
  expect(Loads.getNodeBalance(bin)).toBe(600);
});

it("sums what several bins hold, by commodity", () => {
  log(
    [null, bin, 100],
    [null, otherBin, 56, "lb"],
    [null, 15, 30, "bu", beans],
    [null, 16, 5],
    [16, buyer, 5],
  );
  const nodes = [bin, otherBin, 15, 16];
  // 100 bu, 56 lb as 1 bu, and 30 bu make 131; node 16 has passed on all it got.
  expect(Loads.getTotalBalance(nodes, "bu", getBushelSize)).toBe(131);
  expect(Loads.getTotalBalanceByCommodity(nodes, "bu", getBushelSize)).toEqual([
    { id: "1", balance: 101 },
    { id: "2", balance: 30 },
  ]);
});

it.each([
  [1200, 76],
  [500, 38],
  [-5, 0],
])("fills the icon for %i bushels to %i percent", (balance, percent) => {
  // The bin holds 1000 and a full icon stands at 76, so 500 gives 38. Balances above the capacity
  // or below zero are held to 76 and 0.
  expect(BinsCollection.get(1)?.getUIPercentage(balance)).toBe(percent);
});

it("takes a bin without capacity as full or empty", () => {
  const without = BinsCollection.get(2);
  expect([without?.getUIPercentage(1), without?.getUIPercentage(0)]).toEqual([76, 0]);
});

it("tells between which days loads were logged", () => {
  const today = dayjs().format("YYYY-MM-DD");
  const halfYearAgo = dayjs().subtract(6, "month").format("YYYY-MM-DD");
  // With no loads at all the range is today alone, but a single node without loads gets the last
  // six months.
  expect(Loads.getDateRange()).toEqual({ startDate: today, endDate: today });
  expect(Loads.getDateRange(bin)).toEqual({ startDate: halfYearAgo, endDate: today });
  log([null, bin, 1], [null, otherBin, 1], [null, bin, 1]);
  expect(Loads.getDateRange(otherBin)).toEqual({ startDate: "2023-10-02", endDate: "2023-10-02" });
  expect(Loads.getDateRange()).toEqual({ startDate: "2023-10-01", endDate: "2023-10-03" });
});

it("describes loads by where they come from and go to", () => {
  log([crop, bin, 1234.6], [bin, otherBin, 1], [otherBin, buyer, 1], [null, bin, 1], [crop, 99, 1]);
  // Deliveries come newest first; reversed, the rows follow the order in which they were logged.
  const rows = Loads.getDeliveries(getCrop).reverse();
  expect(rows[0]).toMatchObject({
    ...{ amount_formatted: "1,235", date_formatted: "Oct 1, 2023" },
    ...{ source_name: "North 40", source_path: "fields/5", source_group_name: "Home Place" },
    ...{ destination_name: "Bin 10", dest_path: "inventory/bin/1", destination_group_name: "West" },
  });
  expect(rows[2]).toMatchObject({ destination_name: "Coop", destination_group_name: "Nevada" });
  // Only a known crop to a known bin is incoming, and only a bin to a buyer is outgoing. A missing
  // source or the unknown node 99 makes the load a transfer.
  const directions = rows.map(({ incoming, outgoing, transfer }) => [incoming, outgoing, transfer]);
  expect(directions).toEqual([
    [true, false, false],
    [false, false, true],
    [false, true, false],
    [false, false, true],
    [false, false, true],
  ]);
});

it.each([
  [0, "Today"],
  [-1, "Yesterday"],
])("calls the day %i from now %s", (offset, text) => {
  const date = dayjs().add(offset, "day").format("YYYY-MM-DD");
  expect(new InventoryTransactionModel({ date }).formatDate()).toBe(text);
});

it("tells a crop's yield from its harvest loads", () => {
  expect(Loads.getLoadsData(fieldCrop, "bu")).toBeUndefined();
  log(
    [crop, bin, 100, "bu", corn, { moisture: 20 }],
    [crop, bin, 50, "bu", corn, { moisture: 17 }],
    // Nobody has measured this one.
    [crop, buyer, 50],
  );
  // Moisture is weighted by amount over the measured loads: (100 × 20 + 50 × 17) / 150 = 19, where
  // a plain mean would give 18.5. The unmeasured load still counts for the yield: 200 bu on 10
  // acres are 20 per acre.
  expect(Loads.getLoadsData(fieldCrop, "bu")).toEqual({
    avgMoisture: expect.closeTo(19, 2),
    source: "3 harvest loads",
    yieldAmount: 20,
    yieldRate: "PER_ACRE",
    yieldUnit: "BUSHEL",
  });
});

it.each([
  [{ amount: 0 }, { amount: "This field must be a positive number" }],
  [{ commodity_id: undefined }, { commodity_id: "Commodity is required" }],
  [{ date: "2024-02-30" }, { date: "Invalid Date (M/D/YYYY)" }],
  [{ moisture: 101 }, { moisture: "This field must be between 0 and 100" }],
  [{ price: 4.1, moisture: null }, undefined],
])("judges a load with %j", (changes, errors) => {
  // The changes are spread last, so an undefined commodity really replaces corn.
  const load = new InventoryTransactionModel({ amount: 5, commodity_id: corn, ...changes });
  expect(load.validate()).toEqual(errors);
});

/** A load into the farm's first bin. */
const describeLoad = async () => {
  // Needs a signed-in farm, so call it after `signIn`.
  await BinsCollection.fetch();
  const destination_id = BinsCollection.at(0)?.get("inventory_node_id");
  return { amount: 12.5, amount_unit: "bu", commodity_id: corn, destination_id };
};

it.each([
  ["is stored once, though the answer was lost", 1],
  ["is stored by a second try when the first never came", 0],
])("a load %s", async (_, lost) => {
  const farm = await openFarm();
  await farm.signIn();
  await Loads.fetch();
  const load = await describeLoad();
  const before = Loads.length;
  // The list is cut off too, so the loads cannot be read back through it while the first save
  // fails.
  const reconnect = farm.disconnect("GET /v2.0/api/inventory_transactions");
  const answer = lost
    ? farm.loseAnswer("POST /v2.0/api/inventory_transactions")
    : farm.disconnect("POST /v2.0/api/inventory_transactions");
  const form = Loads.openSaving(new InventoryTransactionModel());
  await expect(form.save(load)).rejects.toThrow("not saved");
  expect(Loads.length).toBe(before);
  reconnect();
  answer();

  // The same form saves again, which is what ties both tries to one load. The changed notes must
  // win whether or not the first try was stored.
  const stored = await form.save({ ...load, notes: "Second try" });
  expect(stored.get("notes")).toBe("Second try");
  expect([Loads.length, farm.records().list("Load").length]).toEqual([before + 1, before + 1]);
});

it("each form logs its own load, whatever became of an equal one", async () => {
  const farm = await openFarm();
  await farm.signIn();
  const logged = () => farm.records().list("Load", { notes: "Twice" }).length;
  const answer = farm.disconnect("POST /v2.0/api/inventory_transactions");
  const twice = { ...(await describeLoad()), notes: "Twice" };
  await expect(Loads.store(new InventoryTransactionModel(), twice)).rejects.toThrow("not saved");
  answer();
  await Loads.store(new InventoryTransactionModel(), twice);
  await Loads.store(new InventoryTransactionModel(), twice);
  // The first try never arrived, so the two later ones make 2: equal contents alone must not merge
  // loads.
  expect(logged()).toBe(2);
});

it("a changed bin keeps what somebody else has changed meanwhile", async () => {
  const farm = await openFarm();
  await farm.signIn();
  await BinsCollection.fetch();
  const [first] = BinsCollection.models;
  // The change happens after the fetch, so `first` still has the old capacity. Writing the whole
  // bin back would undo 7777.
  farm.visit().change("Bin", Number(first?.id), { capacity: 7777 });
  if (first) await BinsCollection.store(first, { name: "Renamed" });
  expect(farm.records().get("Bin", Number(first?.id))).toMatchObject({
    capacity: 7777,
    name: "Renamed",
  });
});
