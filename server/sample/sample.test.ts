/*
 * Checks that the planted farm agrees with itself: acres with fields, loads with yields and
 * harvests, and advisor comments with quotes. The tests open a farm of their own and compare what
 * different domains tell of the same thing. Where the season matters, the clock is set before the
 * farm is opened, since its sample is dated from today.
 */
import sumBy from "lodash-es/sumBy.js";
import { expect, it, onTestFinished, vi } from "vitest";
import { roundDecimal } from "@/lib/decimal";
import { formatCurrency } from "@/lib/format/formatCurrency";
import { openFarm } from "../../test/farm.ts";
import { listCommentaries } from "../domains/advisor/commentaries.ts";
import type { CropValues } from "../domains/fields/cropRules.ts";
import { acresOf, type FieldRecord } from "../domains/fields/fieldRules.ts";
import { getHarvest } from "../domains/fields/harvestLoads.ts";
import { type Commodity, computeYield } from "../domains/fields/yields.ts";
import { inventoryNodeOf } from "../domains/inventoryNode.ts";
import { getCommodityQuotes } from "../domains/prices/quotes.ts";

it("grows no more than there is land, and hauls what the fields have yielded", async () => {
  const records = (await openFarm()).records();
  for (const field of records.list<FieldRecord>("Field")) {
    const crops = records.related<CropValues>("Crop", "field", field.id);
    // Acres are summed year by year, because a field carries new crops each season and would
    // exceed its size if they were added together.
    for (const year of new Set(crops.map(({ cropYear }) => cropYear))) {
      const ofYear = crops.filter(({ cropYear }) => cropYear === year);
      const acres = sumBy(ofYear, ({ acreage }) => acreage ?? 0);
      expect(acres, `${field.name} in ${year}`).toBeLessThanOrEqual(acresOf(field) + 0.1);
    }
    for (const crop of crops) {
      const commodity = records.demand<Commodity>("Commodity", crop.commodity);
      // The crop's own entry and the sum of its loads go through the same computeYield, so they
      // differ by their amounts and not by the way of reckoning.
      const [entered, hauled] = [crop, getHarvest(crop, commodity, records)].map((one) =>
        computeYield(one, crop.acreage ?? 0, commodity),
      );
      // With 0 digits, toBeCloseTo allows a difference of less than 0.5 an acre, which leaves room
      // for rounding. Crops that lack either figure are passed over.
      if (entered && hauled) expect(hauled.perAcre).toBeCloseTo(entered.perAcre ?? 0, 0);
    }
  }
});

it("brings the grain in while the harvest is under way", async () => {
  // Date alone is faked; real timers keep running, so that awaited work can finish.
  vi.useFakeTimers({ now: new Date("2026-10-05T15:00:00"), toFake: ["Date"] });
  onTestFinished(() => {
    vi.useRealTimers();
  });
  const records = (await openFarm()).records();
  const type = records.list("ActivityType", { name: "Harvesting" })[0]?.id;
  const commodity = ["Corn", "Soybeans"].map((name) => records.list("Commodity", { name })[0]?.id);
  const crops = records.list<CropValues>("Crop", { commodity, cropYear: 2026 });
  const harvested = crops.filter(
    ({ id }) => records.list("Activity", { crop: id, status: "DONE", type }).length,
  );
  const loads = records.list<{ date: string; sourceId: number }>("Load");
  const hauled = crops.filter(({ id }) =>
    loads.some(({ sourceId }) => sourceId === inventoryNodeOf(id)),
  );
  expect(harvested.length).toBeGreaterThan(0);
  // Some crops must be in and some still out, or the day would not test a harvest under way.
  expect(harvested.length).toBeLessThan(crops.length);
  // Both lists are filtered from crops and keep its order, so they can be compared as they are.
  expect(hauled).toEqual(harvested);
  expect(loads.filter(({ date }) => date > "2026-10-05")).toEqual([]);
});

// A Thursday just before a holiday and a Sunday: days around which the latest price may belong to
// another day.
it.each(["2026-12-24", "2026-12-27"])(
  "tells one price on %s, in comments and quotes",
  async (day) => {
    vi.useFakeTimers({ now: new Date(`${day}T15:00:00`), toFake: ["Date"] });
    onTestFinished(() => {
      vi.useRealTimers();
    });
    const visit = (await openFarm()).visit();
    const [{ content }] = listCommentaries(visit.records);
    const [{ priceSnapshot }] = getCommodityQuotes(null, { startDate: day, endDate: day }, visit);
    // Rounded before the sign is read, so a fall of less than half a cent is told as "up 0¢". A
    // change of -0.03 gives "down 3¢".
    const change = roundDecimal(priceSnapshot.netChange, 2);
    const move = `${change < 0 ? "down" : "up"} ${Math.round(100 * Math.abs(change))}¢`;
    expect(content).toContain(`**Corn** ${formatCurrency(priceSnapshot.current)}, ${move}.`);
  },
);
