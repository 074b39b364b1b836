/*
 * Asks for reports over the same paths as the page and checks what comes back, from narrowing and
 * totals to rights and file formats. Each test gets a farm of its own and is signed in before it
 * starts. Some change records first, so that the expected figures can be reckoned by hand. The
 * last test calls the writers directly with a small table of awkward values.
 */
import { strFromU8, unzipSync } from "fflate";
import sumBy from "lodash-es/sumBy.js";
import { beforeEach, describe, expect, it, test } from "vitest";
import { type Farm, openFarm } from "../../../test/farm.ts";
import { inventoryNodeOf } from "../inventoryNode.ts";
import { getProfitAndLoss } from "../profitAndLoss/profitAndLoss.ts";
import { writeCsv } from "./files/writeCsv.ts";
import { writeExcel } from "./files/writeExcel.ts";
import type { Parameter, Table } from "./report.ts";

/**
 * Reckoned from today, so that the tests always ask for a year that is over.
 */
const lastYear = new Date().getFullYear() - 1;
const dates = `${lastYear}-01-01,${lastYear}-12-31`;

let farm: Farm;
beforeEach(async () => {
  farm = await openFarm();
  await farm.signIn();
});

/**
 * A refusal also resolves, so a test can look at its status.
 */
const read = (path: string, query: Record<string, string> = {}) =>
  fetch(`/v2.0/planner/reports/${path}?${new URLSearchParams(query)}`);
/**
 * The query comes last, so a test can also ask for another format.
 */
const run = async (id: string, query: Record<string, string> = {}) =>
  (await read("download", { id, format: "json", ...query })).json();
const list = async () => (await read("definitions")).json();

describe("the reports", () => {
  it("find something with what they ask for at first, and offer every kind of control", async () => {
    const definitions: { id: string; parameters: Parameter[] }[] = await list();
    for (const { id, parameters } of definitions) {
      // A parameter without a default is sent as an empty text, like a control that was left
      // alone.
      const usual = parameters.map((one) => [one.id, String(one.default ?? "")]);
      const answer = await run(id, Object.fromEntries(usual));
      // The three types of report keep their rows in different places: by field, in the production
      // summary, or in the table itself.
      const rows = answer.fields ?? answer.production_summary?.rows ?? answer.rows;
      // Nobody may have worked in this month.
      if (id !== "work-by-person") expect([id, rows.length]).not.toEqual([id, 0]);
    }
    const types = new Set(
      definitions.flatMap(({ parameters }) => parameters.map(({ type }) => type)),
    );
    // The list is exact: it fails when a kind of control is no longer used, and also when a new
    // one appears.
    expect([...types].sort()).toEqual([
      ...["activity_types", "boolean", "commodities", "date_range", "dropdown", "field_groups"],
      ...["fields", "int", "land_agreements", "month", "year"],
    ]);
  });

  it("are narrowed by their parameters, and leave out the columns that nobody wants", async () => {
    const all = await run("inputs-applied", { dates });
    // A field on which a restricted product was applied, so that the narrowed question is sure to
    // find something.
    const { field: name } = all.rows.find(
      (row: { restricted: string }) => row.restricted === "Yes",
    );
    const [field] = farm.records().list("Field", { name });
    // Only crop and product are asked for. Date, field and restricted are required and come along,
    // in the report's own order and not in that of the query.
    const some = await run("inputs-applied", {
      ...{ columns: "crop,product", dates, fields: String(field.id), restricted: "true" },
    });
    expect(some.rows.length).toBeGreaterThan(0);
    expect(some.rows.length).toBeLessThan(all.rows.length);
    // One entry in the set means that all rows have the same columns in the same order.
    expect(new Set(some.rows.map((row: object) => Object.keys(row).join()))).toEqual(
      new Set(["date,field,crop,product,restricted"]),
    );
    expect(some.rows[0]).toMatchObject({ field: name, restricted: "Yes" });
    // Neither "x" nor "y" is a day, so periodOf refuses them.
    const wrong = await read("download", { id: "activities", format: "json", dates: "x,y" });
    expect(wrong.status).toBe(400);
  });

  it("tell what fields cost on which nothing is planned", async () => {
    // Two years after the last one is next year.
    const { rows, total } = await run("costs-by-field", { year: String(lastYear + 2) });
    const idle = rows.filter(({ crop }: { crop: string }) => crop === "Land without crops");
    expect(idle.length).toBeGreaterThan(0);
    expect(idle[0].field).toBeTruthy();
    // The total must cover all costs of the year, with those of the idle land. It comes as text
    // such as "$1,234.50", so the sign and the commas are taken off before it is compared.
    const whole = getProfitAndLoss(lastYear + 2, farm.records());
    expect(Number(total.cost.replace(/[$,]/g, ""))).toBeCloseTo(
      sumBy(whole?.commodityCrops, "costTotal"),
    );
  });

  it("tell a yield that nobody has entered by the loads of the harvest", async () => {
    const [crop] = farm.records().list("Crop", { cropYear: lastYear });
    // Without these three the yield can only come from the loads.
    const yields = { yieldStoredAmount: null, yieldStoredRate: null, yieldStoredUnit: null };
    farm.records().update("Crop", crop.id, { ...yields, acreage: 100, commodity: 1 });
    const harvest = farm.records().list("Load", { sourceId: inventoryNodeOf(crop.id) });
    // Loads that the crop already has would add to the two below.
    for (const { id } of harvest) farm.records().remove("Load", id);
    const load = { commodityId: 1, date: `${lastYear}-10-01`, sourceId: inventoryNodeOf(crop.id) };
    farm.records().create("Load", { ...load, amount: 15_000, amountUnit: "bu" });
    farm.records().create("Load", { ...load, amount: 140, amountUnit: "ton" });
    const tell = async () =>
      JSON.stringify((await run("field-season", { year: String(lastYear) })).fields);
    // At 56 pounds a bushel, 140 tons are 5,000 bushels. With the other 15,000 that makes 20,000
    // on 100 acres.
    expect(await tell()).toContain("200 bu / ac");
    // Where nobody knows what a bushel weighs, it counts 60 pounds, as on the field's page.
    const [pasture] = farm.records().list("Commodity", { name: "Pasture" });
    // Now 15,000 bushels of 60 pounds are 450 tons. With the other 140 that makes 590 on 100
    // acres.
    farm.records().update("Crop", crop.id, { commodity: pasture.id });
    expect(await tell()).toContain("5.9 ton / ac");
  });

  it("sum up loads as their rows tell them", async () => {
    // The copy takes over everything but what belongs to the one record, its id and when it was
    // created.
    const [{ id, created, ...load }] = farm.records().list("Load");
    const [buyer] = farm.records().list("GrainBuyer");
    const sold = { amount: 1, date: "2010-10-01", destinationId: inventoryNodeOf(buyer.id) };
    // Each value of 0.335 is rounded to 0.34, and three of them make 1.02. Summed before rounding
    // they would make 1.005, which doesn't agree with the rows.
    for (const price of [0.335, 0.335, 0.335]) {
      farm.records().create("Load", { ...load, ...sold, price });
    }
    const { rows, total } = await run("loads-by-buyer", { dates: "2010-10-01,2010-10-01" });
    expect([rows[0].value, total.value]).toEqual(["$0.34", "$1.02"]);
  });

  it("count work that two people have done together once", async () => {
    const [month, year] = ["5", String(lastYear)];
    const { rows, total } = await run("work-by-person", { month, year });
    // The same month as a list of works, where each work has one row however many people did it.
    const works = await run("activities", { dates: `${year}-05-01,${year}-05-31` });
    // This makes sure that some work was shared, or the equal totals below would prove nothing.
    expect(rows.length).toBeGreaterThan(works.rows.length);
    expect(total.acres).toBe(works.total.acres);
  });

  it("keep the payments for a field that was deleted", async () => {
    const list = async () => {
      const { rows } = await run("land-payments");
      // The names of the fields are left out, because they may change when a field goes. Days and
      // amounts may not, even for rent by the acre.
      return rows.map(({ amount, date }: Record<string, string>) => [date, amount]);
    };
    const before = await list();
    const [lease] = farm.records().list<{ fields: number[] }>("LeaseAgreement");
    for (const id of lease.fields) farm.visit().remove("Field", id);
    expect(await list()).toEqual(before);
  });

  it("list no century of payments that nobody could read", async () => {
    const [{ id, created, ...lease }] = farm.records().list("LeaseAgreement");
    // One payment a month. Twenty such schedules make about 240 payments in a year and 24,000 in
    // the hundred years of 36,500 days, which is more than the limit of 20,000.
    const rent = { amount: 100, amountRate: "TOTAL", paymentInterval: 1, paymentPeriod: "MONTH" };
    const paymentSchedules = Array.from({ length: 20 }, () => rent);
    // The lease must last longer than the days asked for, or its end would cut the payments short.
    farm.records().create("LeaseAgreement", { ...lease, endYear: 2200, paymentSchedules });
    expect((await run("land-payments", { days: "365" })).rows.length).toBeGreaterThan(200);
    const century = await run("land-payments", { days: "36500" });
    // These are the fields of the refusal, keyed by parameter, not the fields of a report.
    expect(century.fields).toEqual({ days: "too many" });
  });

  it("show nobody what he may not see", async () => {
    const idsOf = async () => (await list()).map(({ id }: { id: string }) => id);
    expect(await idsOf()).toContain("costs-by-field");
    await farm.signIn("manager");
    expect(await idsOf()).not.toContain("costs-by-field");
    // The answer is the same as for a report that doesn't exist, so it doesn't tell that there is
    // one.
    expect((await run("costs-by-field")).error).toBe("not found");
    // The manager may read this report but not its costs. The column he asks for is left out
    // without an error, and the required ones are added.
    const { columns, rows } = await run("activities", { columns: "date,work_cost", dates });
    expect(columns.map(({ id }: { id: string }) => id)).toEqual(["date", "type", "field"]);
    expect(rows[0].work_cost).toBeUndefined();
    // Here the whole list is refused, not just shortened.
    await farm.signIn("contributor");
    expect((await read("definitions")).status).toBe(403);
  });

  it.each([
    ["pdf", "%PDF"],
    ["xlsx", "PK"],
    ["csv", "\u00EF\u00BB\u00BFField,Crop,Activity"],
  ])("can be had as %s", async (format, start) => {
    // This report is no single table, so its answer must first be split into sections or sheets.
    const query = { id: "field-season", format, year: String(lastYear) };
    const answer = await read("download", query);
    // Latin-1 makes one character of each byte, so the three bytes of the mark that opens the CSV
    // file can be compared as text.
    const bytes = Buffer.from(await answer.arrayBuffer()).toString("latin1");
    expect(bytes.slice(0, start.length)).toBe(start);
    expect(answer.headers.get("Content-Disposition")).toContain(`.${format}"`);
  });
});

/**
 * The first cost is -0.30000000000000004 in binary, the first note looks like a formula and ends
 * in a line break, and the second row has an empty day, a comma and an umlaut.
 */
const table: Table = {
  columns: [
    { id: "day", title: "Day", kind: "day" },
    { id: "cost", title: "Cost", kind: "money" },
    { id: "notes", title: "Notes" },
  ],
  rows: [
    { day: "2024-04-15", cost: -0.1 - 0.2, notes: '=HYPERLINK("http://example.com")\n' },
    { day: null, cost: 1234.5, notes: "Müller, 5 ac" },
  ],
};

test("a text stays a text in a spreadsheet, and numbers and days are what they are", async () => {
  const csv = writeCsv([table]).toString();
  // The first line holds the titles. The line break in the note is a bare "\n", so splitting at
  // "\r\n" leaves the row whole. The apostrophe keeps a spreadsheet from reading the note as a
  // formula.
  expect(csv.split("\r\n").slice(1, 3)).toEqual([
    `2024-04-15,-0.3,"'=HYPERLINK(""http://example.com"")\n"`,
    ',1234.5,"Müller, 5 ac"',
  ]);

  const files = unzipSync(await writeExcel([{ name: "Report", table }]));
  const sheet = strFromU8(files["xl/worksheets/sheet1.xml"]);
  // A formula would be kept in such an element.
  expect(sheet).not.toContain("<f>");
  // Takes the cells of the first two columns with what is stored in them. Titles may match as
  // well, so the check below asks only that the three values are among them.
  const values = [...sheet.matchAll(/<c r="([AB]\d)"[^>]*><v>([^<]*)/g)].map(
    ([, cell, value]) => `${cell} ${value}`,
  );
  // Days are counted since 1900.
  expect(values).toEqual(expect.arrayContaining(["A2 45397", "B2 -0.3", "B3 1234.5"]));
  // The sheet refers to its texts by number, and they are kept in this file.
  expect(strFromU8(files["xl/sharedStrings.xml"])).toContain("=HYPERLINK(");
});
