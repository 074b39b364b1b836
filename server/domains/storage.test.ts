/*
 * Checks what becomes of a load's price when it is saved with an empty one, by a contributor and
 * by an admin. Each test creates its own load through openLoad, and the saves within a test build
 * on one another.
 */
import { expect, it } from "vitest";
import { openFarm } from "../../test/farm.ts";
import { inventoryNodeOf } from "./inventoryNode.ts";

/** 940 bushels of corn that the first buyer has paid for. */
const openLoad = async () => {
  const farm = await openFarm();
  const records = farm.records();
  const [corn] = records.list("Commodity", { name: "Corn" });
  const [buyer, other] = records.list("GrainBuyer").map(({ id }) => inventoryNodeOf(id));
  const [bin] = records.list("Bin").map(({ id }) => inventoryNodeOf(id));
  const { id } = records.create("Load", {
    ...{ amount: 940, amountUnit: "bu", commodityId: corn?.id, date: "2025-10-09" },
    ...{ destinationId: buyer, price: 4.74, sourceId: null },
  });
  // Sends an empty price unless the values hold one, as a form without that field would, and
  // returns the price from the answer.
  const change = (values: object, role?: "admin" | "contributor") =>
    farm.visit(role).change("Load", id, { price: null, ...values }).price;
  return { bin, buyer, change, other };
};

it("keeps the price of a load for those who can't see it, wherever the load goes", async () => {
  const { bin, buyer, change, other } = await openLoad();
  // The last step leads back to the first buyer, so the price has to survive three moves in a row.
  for (const destinationId of [other, bin, buyer]) {
    expect(change({ destinationId }, "contributor")).toBe(4.74);
  }
  expect(change({ destinationId: bin }, "admin")).toBeNull();
});

it("keeps what a load is worth when somebody who can't see its price weighs it anew", async () => {
  const { change } = await openLoad();
  const price = change({ amount: 52_640, amountUnit: "lb" }, "contributor");
  // 52,640 lb are the same 940 bu at 56 lb each. The price falls from 4.74 to about 0.0846 a
  // pound, and the load stays worth 4,455.60.
  expect(52_640 * Number(price)).toBeCloseTo(940 * 4.74, 2);
  // Back in bushels the price must be exactly 4.74, which holds because the conversion rounds to
  // eight digits.
  expect(change({ amount: 940, amountUnit: "bu" }, "contributor")).toBe(4.74);
});
