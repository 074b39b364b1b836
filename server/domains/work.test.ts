/*
 * Sends changes to activities, purchases, mixes and machines, and checks which ones the server
 * refuses and what it names as wrong. Most tests start from a value that is valid, spread one
 * change over it and compare the names of the refused fields, so a refusal can be traced to that
 * change. Others compare the stored records before and after, or sign in again with fewer rights.
 * The shared `farm` is replaced before each test, and the helpers that look up ids read from
 * whichever farm is open at that moment.
 */
import { beforeEach, describe, expect, it, test } from "vitest";
import { type Farm, openFarm } from "../../test/farm.ts";
import { ask, sendJson } from "../../test/requests.ts";
import type { ActivityRecord } from "./activities/activityRecords.ts";
import type { CropRecord } from "./fields/cropRules.ts";

let farm: Farm;

beforeEach(async () => {
  farm = await openFarm();
  await farm.signIn();
});

/** The names of the values that the server refuses. */
const wrongIn = async (query: string, value: object) => {
  const { errors } = await ask(query, { value });
  // An answer without errors gives an empty list, which is how the purchase cases express that
  // something is accepted. An error that names no fields looks the same here.
  return Object.keys(errors?.[0].extensions?.fields ?? {});
};

const year = new Date().getFullYear();
/**
 * Takes the first record of that name and fails outright when there is none, so a renamed example
 * record shows up at once.
 */
const find = (type: string, name: string) => farm.records().list(type, { name })[0].id;
const findCrop = () => farm.records().list<CropRecord>("Crop", { cropYear: year })[0];

describe("an activity", () => {
  const createActivity = `mutation ($value: CreateActivityInput!) {
    createActivity(activity: $value) { activity { id acreage field { id } } }
  }`;
  const updateActivity = `mutation ($value: UpdateActivityInput!) {
    updateActivity(activity: $value) {
      activity { inputs { id amount } irrigation { id amount product { name } } notes }
    }
  }`;
  // A function and not a constant, because the ids can be looked up only after `beforeEach` has
  // opened the farm.
  const open = () => {
    const input = {
      amount: 1,
      amountRate: "TOTAL",
      amountUnit: "QUART",
      product: find("ChemicalProduct", "Atrazine 4L"),
    };
    const activity = { crop: findCrop().id, date: `${year}-06-01`, status: "DONE" };
    return { activity, input };
  };

  it("is refused with what the farm doesn't have or can't measure", async () => {
    const { activity, input } = open();
    const line = { type: "LineString", coordinates: [] };
    // Each change spoils one thing, and the server must name that field and no other. Several use
    // an id that exists but belongs to another kind of record, such as a tractor among the
    // implements or a crop as a product.
    const cases: [object, string][] = [
      [{ acreage: -1 }, "acreage"],
      [{ crop: activity.crop + 1e6 }, "crop"],
      [{ geometry: line }, "geometry"],
      [{ implements: [find("Tractor", "Quad")] }, "implements"],
      [{ inputs: [{ ...input, amountUnit: "POUND" }] }, "inputs"],
      [{ inputs: [{ ...input, area: 10 }] }, "inputs"],
      [{ inputs: [{ ...input, amount: -1 }] }, "inputs"],
      [{ inputs: [{ ...input, product: activity.crop }] }, "inputs"],
      [{ people: [1] }, "people"],
      [{ type: 1 }, "type"],
    ];
    for (const [change, name] of cases) {
      const wrong = await wrongIn(createActivity, { ...activity, ...change });
      // The change stands on both sides of the comparison only so that a failing case shows which
      // one it was.
      expect([change, wrong]).toEqual([change, [name]]);
    }
    // A date in the wrong notation is turned down with status 400, so it is checked by status here
    // and not among the named fields above.
    const { status } = await ask(createActivity, { value: { ...activity, date: "6/1/2026" } });
    expect(status).toBe(400);
  });

  it("covers its crop unless told, and keeps what an update leaves out", async () => {
    const { activity, input } = open();
    const irrigation = { amount: 3, amountUnit: "ACRE_INCH" };
    // The same input goes in twice, so that the update below, which sends only one of them, shows
    // what happens to the other.
    const sent = { ...activity, inputs: [input, input], irrigation, notes: "Wet" };
    const created = await ask(createActivity, { value: sent });
    const { id, ...stored } = created.data.createActivity.activity;
    const { acreage, field } = findCrop();
    // Neither value was sent: both have to come from the crop.
    expect(stored).toEqual({ acreage, field: { id: field } });

    const before = farm.records().demand<ActivityRecord>("Activity", id);
    const [kept] = before.inputs;
    // A list that is sent replaces the stored one, so the second input disappears while the first
    // keeps its id. The irrigation is merged instead: only its amount changes, and its id and
    // product stay. The notes aren't mentioned and remain.
    const change = {
      id,
      inputs: [{ ...input, amount: 2, id: kept.id }],
      irrigation: { amount: 4 },
    };
    const { data } = await ask(updateActivity, { value: change });
    expect(data.updateActivity.activity).toEqual({
      inputs: [{ amount: 2, id: kept.id }],
      irrigation: { amount: 4, id: before.irrigation?.id, product: { name: "Water" } },
      notes: "Wet",
    });
  });

  it("of a kind that is built in keeps its kind's name", async () => {
    const query = `mutation ($value: UpdateActivityTypeInput!) {
      updateActivityType(activityType: $value) { activityType { name operationalCost } }
    }`;
    const id = find("ActivityType", "Scouting");
    // Another name is refused, but sending the present name along with a new cost has to work,
    // since a form may send both.
    expect(await wrongIn(query, { id, name: "Looking" })).toEqual(["name"]);
    const { data } = await ask(query, {
      value: { id, name: "Scouting", operationalCost: "3.5" },
    });
    expect(data.updateActivityType.activityType).toEqual({
      name: "Scouting",
      operationalCost: "3.50",
    });
  });

  it("hides its costs from those who may not see them, and they can't clear them", async () => {
    await farm.signIn("manager");
    const query = `{
      types: getActivityTypes { cost: operationalCost }
      activities: getActivities(cropYear: ${year - 1}) {
        operationalCostPerAcre totalCostPerAcre totalCostTotal
      }
    }`;
    const { activities, types } = (await ask(query)).data;
    const costs = [...activities, ...types].flatMap((one) => Object.values(one));
    // With more than 100 values, the check for null below covers real activities and not just a
    // handful of rows.
    expect(costs.length).toBeGreaterThan(100);
    expect(new Set(costs)).toEqual(new Set([null]));

    const id = find("ActivityType", "Planting");
    // Somebody who is shown null instead of the cost would send that null back with any other
    // edit. The stored 24.5 has to survive this.
    const value = { id, name: "Planting", operationalCost: null };
    await ask(
      "mutation ($value: UpdateActivityTypeInput!) { updateActivityType(activityType: $value) { ok } }",
      { value },
    );
    expect(farm.records().get("ActivityType", id)).toMatchObject({ operationalCost: 24.5 });
  });
});

test("nobody can have meant machines, water, loads or days like these", async () => {
  const crop = findCrop().id;
  const [contract] = farm.records().list("CashContract");
  const work = `crop: ${crop}, status: DONE`;
  // These values are well formed but can't be meant: the year 26, an area of 1e300, a moisture of
  // 150 percent. They are written into the mutation's text, where enum values such as DONE stand
  // without quotes.
  const cases = [
    ['createTractor(tractor: { name: "T", horsepower: -1 })', "horsepower"],
    [
      `createActivity(activity: { ${work}, date: "${year}-05-01", irrigation: { amount: -1, amountUnit: ACRE_INCH } })`,
      "irrigation",
    ],
    [`createActivity(activity: { ${work}, date: "0026-05-01" })`, "date"],
    [`createActivity(activity: { ${work}, date: "${year}-05-01", acreage: 1e300 })`, "acreage"],
    [
      `createScaleTicket(input: { contractId: ${contract.id}, moisturePercentage: "150" })`,
      "moisturePercentage",
    ],
  ];
  for (const [mutation, wrong] of cases) {
    const { errors } = await ask(`mutation { ${mutation} { ok } }`);
    expect([mutation, Object.keys(errors?.[0].extensions?.fields ?? {})]).toEqual([
      mutation,
      [wrong],
    ]);
  }
});

test("a purchase is refused with a wrong amount, cost, year, product or unit", async () => {
  const query = `mutation ($value: CreateProductPurchaseInput!) {
    createProductPurchase(productPurchase: $value) { ok }
  }`;
  const purchase = {
    amount: 1,
    amountUnit: "TON",
    cost: 1,
    costRate: "TOTAL",
    cropYear: year,
    date: `${year}-01-01T06:00:00.000Z`,
    product: find("FertilizerProduct", "Urea"),
  };
  const corn = find("SeedProduct", "H108-27");
  // The first case changes nothing and must pass, which shows that the later refusals come from
  // their change alone. Bushels are refused for one seed and accepted for another, so whether a
  // unit fits depends on the product and not just on its type.
  const cases: [object, string[]][] = [
    [{}, []],
    [{ amount: 0 }, ["amount"]],
    [{ amountUnit: "GALLON" }, ["amountUnit"]],
    [{ amountUnit: "BUSHEL", product: corn }, ["amountUnit"]],
    [{ amountUnit: "BUSHEL", product: find("SeedProduct", "Sumner Oats") }, []],
    [{ cost: 0 }, ["cost"]],
    [{ cropYear: 21 }, ["cropYear"]],
    [{ product: 1 }, ["product"]],
  ];
  for (const [change, wrong] of cases) {
    expect([change, await wrongIn(query, { ...purchase, ...change })]).toEqual([change, wrong]);
  }
});

test("a mix is refused without a name, and with ingredients that can't be", async () => {
  const productId = find("ChemicalProduct", "Atrazine 4L");
  const ingredient = {
    amount: 1,
    amount_unit: "gal",
    product_id: productId,
    product_recipe_id: find("ProductRecipe", "Corn post"),
    rate_unit: "total",
  };
  // The second case is the valid ingredient; the ones after it differ from it in one value each. A
  // name that consists of a blank counts as no name.
  const cases: [string, object, number][] = [
    ["recipes", { name: " " }, 400],
    ["recipe_components", ingredient, 200],
    ["recipe_components", { ...ingredient, amount: "much" }, 400],
    ["recipe_components", { ...ingredient, product_id: 1 }, 400],
    ["recipe_components", { ...ingredient, product_recipe_id: productId }, 400],
    ["recipe_components", { ...ingredient, rate_unit: "each" }, 400],
  ];
  for (const [resource, body, status] of cases) {
    const sent = await sendJson(`/api/product_${resource}`, body);
    expect([body, sent.status]).toEqual([body, status]);
  }
});

test("only those with the right change inputs, machines and activities", async () => {
  // Replaces the session from `beforeEach`, so the requests below come from somebody with fewer
  // rights.
  await farm.signIn("contributor");
  const [activity] = farm.records().list("Activity");
  const tractor = find("Tractor", "Quad");
  const changes = [
    `mutation { deleteActivity(id: ${activity.id}) { ok } }`,
    `mutation { deleteTractor(id: ${tractor}) { ok } }`,
    `mutation { archiveActivityType(id: ${find("ActivityType", "Scouting")}) { ok } }`,
  ];
  // One after the other, and each must be refused with 403 by the right alone: the ids belong to
  // real records, so a missing record can't be the reason.
  for (const change of changes) expect((await ask(change)).status).toBe(403);
  const { status } = await sendJson(`/api/product_recipes`, { name: "Mine" });
  expect(status).toBe(403);
});
