/*
 * Signs in on a farm opened anew for each test, downloads the account export over HTTP and
 * compares the unzipped CSV files with the records the farm holds. The helper turns the archive
 * into rows keyed by file name and column title, so the tests read what a spreadsheet user would
 * see. Signing in has to come before the download, since the rights of that person decide which
 * files and columns are written.
 */
import { strFromU8, unzipSync } from "fflate";
import Papa from "papaparse";
import { beforeEach, expect, it } from "vitest";
import { type Farm, openFarm } from "../../../test/farm.ts";

let farm: Farm;
beforeEach(async () => {
  farm = await openFarm();
});

const download = async () => {
  const response = await fetch("/v2.0/export/user_data");
  expect(response.headers.get("Content-Disposition")).toMatch(/filename="farm-data-[\d-]+\.zip"/);
  const files = Object.entries(unzipSync(new Uint8Array(await response.arrayBuffer())));
  return Object.fromEntries(
    files.map(([name, content]) => {
      // A byte order mark left in place would become part of the first column's title, and looking
      // up that column by name would fail.
      const text = strFromU8(content).replace(/^\uFEFF/, "");
      return [name, Papa.parse<Record<string, string>>(text.trim(), { header: true }).data];
    }),
  );
};

it("holds all that the farm has written down, of every year", async () => {
  await farm.signIn();
  // As old contracts may, it lacks its crop year.
  const [commodity] = farm.records().list("Commodity", { name: "Corn" });
  const old = { buyer: "Old Mill", commodity: commodity!.id, contractType: "CASH", quantity: 500 };
  farm.records().create("CashContract", old);
  const [field, owned] = farm.records().list("Field", { isRented: false });
  farm.records().update("Field", field!.id, { isRented: true, name: "Home Quarter" });
  const thisYear = new Date().getFullYear();
  // The lease covers both fields, though only the first is marked as rented. The other must still
  // show no landlord, which proves that the flag is asked before the lease.
  const lease = { fields: [field!.id, owned!.id], startYear: thisYear, endYear: thisYear };
  const terms = [{ termType: "BASE_RENT", amount: 250, baseRentRate: "PER_ACRE" }];
  farm.visit().create("LeaseAgreement", { ...lease, firstName: "Ida", lastName: "Moe", terms });
  const data = await download();
  expect(data["fields.csv"]).toContainEqual(
    expect.objectContaining({ Field: "Home Quarter", Landlord: "Ida Moe", Rented: "Yes" }),
  );
  expect(data["fields.csv"]).toContainEqual(
    expect.objectContaining({ Field: owned!.name, Landlord: "", Rented: "No" }),
  );
  expect(data["sales.csv"]).toContainEqual(
    expect.objectContaining({ Buyer: "Old Mill", "Crop year": "", Quantity: "500" }),
  );
  const counts = {
    "activities.csv": "Activity",
    "crops.csv": "Crop",
    "fields.csv": "Field",
    "sales.csv": "CashContract",
  };
  for (const [name, type] of Object.entries(counts)) {
    // Cancelled records are left out of the expected count, as the files are expected to leave
    // them out.
    const stored = farm
      .records()
      .list(type)
      .filter(({ status }) => status !== "CANCELLED");
    // The name stands on both sides so that a failure tells which file has the wrong length.
    expect([name, data[name]?.length]).toEqual([name, stored.length]);
  }
  const [load] = data["harvest loads.csv"]!;
  expect(load).toMatchObject({
    Amount: expect.stringMatching(/^\d/),
    Field: expect.stringMatching(/\w/),
  });
  expect(data["input applications.csv"]?.length).toBeGreaterThan(100);
  expect(data["loads sold.csv"]?.length).toBeGreaterThan(10);
});

it("tells nobody what he may not read", async () => {
  await farm.signIn("manager");
  const { "activities.csv": activities, "fields.csv": fields } = await download();
  expect(Object.keys(fields![0]!)).not.toContain("Landlord");
  expect(Object.keys(activities![0]!)).not.toContain("Activity cost");
  await farm.signIn("contributor");
  // Without the right to export, the whole request is refused instead of giving an emptier
  // archive.
  expect((await fetch("/v2.0/export/user_data")).status).toBe(403);
});
