/*
 * Tests the import of machine data at two depths. The first group hands shapefiles built in memory
 * straight to the reader and compares the recordings or the problem that it returns. The second
 * uploads files to an open farm over requests, then polls notifications and records, because the
 * import goes on after the mutation has answered.
 */
import { zipSync } from "fflate";
import { beforeEach, describe, expect, it, vi } from "vitest";
import type { Area } from "@/lib/map/geometry/overlay";
import { type Farm, openFarm } from "../../../test/farm.ts";
import { ask } from "../../../test/requests.ts";
import { square } from "../../../test/square.ts";
import { writeShapefile } from "../boundaries/writing/writeShapefile.ts";
import type { FieldRecord } from "../fields/fieldRules.ts";
import type { ImportedWork } from "./productMatches.ts";
import { readRecords } from "./reading/readRecords.ts";

type Row = Record<string, string | number>;
/**
 * Gives all rows the same outline, so that they differ only in their attributes.
 */
const record = (rows: Row[], geometry: Area) =>
  writeShapefile({ name: "log", outlines: rows.map((row) => ({ geometry, row })) });

describe("a display's file", () => {
  const area = square(-93, 42);
  // The field has the very outline of the rows, so whatever is read falls on field 7.
  const read = (...rows: Row[]) =>
    readRecords({ content: record(rows, area), fields: [{ area, id: 7 }] });

  // Rates are averaged over the rows: 33000 and 34000 give 33500. The row with rate 0 must not
  // count, or the result would be 67000 / 3, about 22333. Two products of one pass stay apart with
  // their own rates, and a harvest lists its crop under no products. Dates with slashes have the
  // month first.
  it.each<[string, Row[], object]>([
    [
      "as-planted",
      [
        {
          IsoTime: "2026-05-06T14:10:00Z",
          Variety: "H108-27",
          AppliedRat: 33000,
          Units: "seeds/ac",
        },
        {
          IsoTime: "2026-05-06T14:11:00Z",
          Variety: "H108-27",
          AppliedRat: 34000,
          Units: "seeds/ac",
        },
        { IsoTime: "2026-05-06T14:12:00Z", Variety: "H108-27", AppliedRat: 0, Units: "seeds/ac" },
      ],
      { category: "PLANTING", date: "2026-05-06", products: [["H108-27", 33500, "SEED"]] },
    ],
    [
      "as-applied",
      [
        { Date: "6/9/2026 9:05:00 AM", Product: "32-0-0", Rt_Apd_Liq: 12.25 },
        { Date: "6/9/2026 9:05:00 AM", Product: "ATS", Rt_Apd_Liq: 2 },
      ],
      {
        category: "SPRAYING",
        date: "2026-06-09",
        products: [
          ["32-0-0", 12.25, "GALLON"],
          ["ATS", 2, "GALLON"],
        ],
      },
    ],
    [
      "yield",
      [
        { Date: "10/21/2026", Product: "CORN", Yld_Vol_Dr: 190 },
        { Date: "10/21/2026", Product: "CORN", Yld_Vol_Dr: 210 },
      ],
      { category: "HARVESTING", date: "2026-10-21", products: [], yield: 200 },
    ],
  ])("tells of %s data", async (_, rows, recording) => {
    expect(await read(...rows)).toEqual({
      recordings: [expect.objectContaining({ ...recording, field: 7 })],
    });
  });

  it("says why it tells of nothing", async () => {
    expect(await read({ NAME: "Home" })).toEqual({ problem: "holds no rates and no yields." });
    // Lies 13 degrees of longitude east of the only field, so the yield is readable but belongs
    // nowhere.
    const away = {
      content: record([{ Date: "10/21/2026", Yield: 190 }], square(-80, 42)),
      fields: [{ area, id: 7 }],
    };
    expect(await readRecords(away)).toEqual({ problem: "tells of no work on your fields." });
    // The names must differ, since it is their number that is refused, not the number of rows.
    const products = Array.from({ length: 201 }, (_, index) => `Pass ${index}`);
    const named = await read(
      ...products.map((Product) => ({ Date: "6/9/2026", Product, Rate: 1 })),
    );
    expect(named).toHaveProperty("problem", expect.stringContaining("names more products"));
  });

  it("is dated by the first row whose clock was right", async () => {
    // The first two dates are readable but impossible for a machine's log, so the third has to
    // win.
    const dates = ["1/1/2093", "0001-01-01", "2026-06-09"];
    const found = await read(...dates.map((day) => ({ Date: day, Product: "ATS", Rate: 2 })));
    expect(found).toMatchObject({ recordings: [{ date: "2026-06-09" }] });
  });
});

describe("an uploaded file", () => {
  let farm: Farm;
  beforeEach(async () => {
    farm = await openFarm();
    await farm.signIn();
  });

  // Uploads the bytes first, then names their address in the mutation, as a browser would. A given
  // url replaces that address, though the upload still happens.
  const send = async (content: Uint8Array, url?: string) => {
    const body = new Uint8Array(content);
    const stored = await (await fetch("/v2.0/files?name=log.zip", { body, method: "POST" })).json();
    return ask(
      `mutation ($file: CreateMachineDataFileInput!) {
        createMachineDataFile(file: $file) { ok file { id status } } }`,
      { file: { name: "log.zip", url: url ?? `/v2.0/files/${stored.handle}` } },
    );
  };
  // The newest notification of the signed-in person, or undefined while there is none, which lets
  // it be polled.
  const readAlert = () =>
    farm.records().list("UserNotification", { user: farm.visit().person.id }).at(-1);

  it("becomes work on the fields, with its outcome told", async () => {
    const [field] = farm.records().list<FieldRecord>("Field", { name: "Home Quarter" });
    // Dated in the current year, because work is booked on a crop of the year in its date.
    const row = { Date: `2/11/${new Date().getFullYear()}`, Product: "NH3", Rt_Apd_Ms_: 160 };
    const { data } = await send(record([row], Object(field!.geometry)));
    // The answer comes before the file is read, so the status can't be final yet.
    expect(data.createMachineDataFile).toMatchObject({ ok: true, file: { status: "PROCESSING" } });
    await expect
      .poll(() => readAlert()?.title, { timeout: 15_000 })
      .toBe("Your machine data is imported");
    expect(readAlert()?.body).toMatch(/^1 new activity came in. 1 activity can't be finalized yet/);
    // The key is set on work that came from a machine, which tells it from the farm's own entries
    // on this field.
    const [work] = farm
      .records()
      .list<ImportedWork>("Activity", { field: field!.id })
      .filter(({ machineDataKey }) => machineDataKey);
    // No product is known as NH3 here, so the amount is kept under the machine's name instead of
    // being lost or guessed.
    expect(work).toMatchObject({
      inputs: [],
      unidentified: [{ amount: 160, machineDataName: "NH3" }],
    });
  });

  it("becomes work on fallow land too, without a yield that nobody could weigh", async () => {
    const cropYear = new Date().getFullYear();
    const [field] = farm.records().list<FieldRecord>("Field", { name: "Home Quarter" });
    const [fallow] = farm.records().list("Commodity", { name: "Fallow" });
    // Clears the year's crops off the field, so that the fallow made next is the only one the
    // import can find.
    for (const { id } of farm.records().list("Crop", { cropYear, field: field!.id }))
      farm.visit().remove("Crop", id);
    const crop = { commodity: fallow!.id, cropYear, field: field!.id };
    const { id } = farm.visit().create("Crop", crop);
    await send(record([{ Date: `2/11/${cropYear}`, Yield: 190 }], Object(field!.geometry)));
    await expect.poll(() => readAlert()?.body, { timeout: 15_000 }).toBe("1 new activity came in.");
    // The file does tell of a yield of 190, but the crop must not take it over.
    expect(farm.records().get("Crop", id)?.yieldStoredAmount).toBeUndefined();
  });

  it("has failed when its import breaks off", async () => {
    // Keeps the expected failure out of the test's output.
    vi.spyOn(console, "error").mockImplementation(() => {});
    const { id } = farm.records().create("MachineDataFile", { status: "PROCESSING" });
    // No upload has this handle, so the import breaks off before it reads anything. The record is
    // made by hand because the mutation would look the file up first.
    farm.visit().startImport("machineDataFile", "lost", { file: id, handle: "lost" });
    await ask("{ getIntegrations { id } }");
    await expect
      .poll(() => farm.records().get("MachineDataFile", id))
      .toMatchObject({ status: "FAILED" });
    // The handler for broken imports sets only the status, so this checks that the person is told
    // as well.
    expect(readAlert()?.title).toBe("Your import failed");
  });

  it("is told to be of another kind, and no foreign address is opened", async () => {
    // A proper zip without a shapefile inside: the import ends with a problem to tell, rather than
    // breaking off.
    await send(zipSync({ "log.gsd": new Uint8Array(9) }));
    await expect
      .poll(() => readAlert()?.body, { timeout: 15_000 })
      .toBe("log.zip holds no shapefile (.shp).");
    // Refused by the mutation itself, as the path doesn't have the form of an upload's address. No
    // import is started.
    expect((await send(new Uint8Array(9), "http://example.com/a.zip")).errors).toHaveLength(1);
  });
});
