/*
 * Checks by GraphQL requests how a farm lists, changes and creates commodities, and which changes
 * are refused. Each test opens a farm of its own and signs in before it asks anything. Records
 * that a case depends on are made directly through the farm's records or a visit, and the requests
 * then have to take them into account. Refusals are read from the first error, whose extensions
 * name the fields at fault.
 */
import { beforeEach, describe, expect, it, test } from "vitest";
import { type Farm, openFarm } from "../../test/farm.ts";
import { ask } from "../../test/requests.ts";
import type { LeaseValues } from "./agreements/agreementRecords.ts";

const list = async () =>
  (await ask("{ getCommodities(all: true) { id name color isUsed gddTceil } }")).data
    .getCommodities;

/**
 * Only the given keys are sent, so a test can change one value and leave the rest. The answer
 * comes back whole, with data and errors.
 */
const update = (commodity: object) =>
  ask(
    `mutation ($commodity: UpdateCommodityInput!) {
      updateCommodity(commodity: $commodity) { ok commodity { id name color isUsed } }
    }`,
    { commodity },
  );

/**
 * Valid as it stands, so when a case below overrides a value, the refusal comes from that change.
 */
const emmer = {
  name: "Emmer",
  abbr: "EM",
  bushelSize: 40,
  color: "tan",
  defaultYieldUnit: "BUSHEL",
  seedUnitType: "WEIGHT",
};

const create = (changes: object) =>
  ask(
    `mutation ($commodity: CreateCommodityInput!) {
      createCommodity(commodity: $commodity) { ok commodity { name isUsed marketSymbol } }
    }`,
    { commodity: { ...emmer, ...changes } },
  );

test("keeps a farm's changes to a standard commodity to that farm", async () => {
  const farm = await openFarm();
  await farm.signIn();
  const rice = { id: 6101, name: "Wild Rice", color: "brown" };
  const { data } = await update(rice);
  // isUsed wasn't sent: changing a standard commodity is enough to make it one that the farm uses.
  expect(data.updateCommodity).toEqual({ ok: true, commodity: { ...rice, isUsed: true } });
  const changed = await list();
  // Exactly one entry may have this id, so the farm's version has to replace the standard one, not
  // stand beside it.
  expect(changed.filter(({ id }: { id: number }) => id === 6101)).toMatchObject([rice]);

  const newUser = {
    email: "nora@example.com",
    first_name: "Nora",
    last_name: "Dahl",
    password: "long enough",
    passwordConfirm: "long enough",
    phone: "515-555-0199",
    postal_code: "50201",
  };
  // No sign-in follows, so registering itself must move the session to the new user's farm.
  // Otherwise the list below would still show "Wild Rice".
  await fetch("/v2.0/users/register", {
    method: "POST",
    headers: { "Content-Type": "application/json" },
    body: JSON.stringify(newUser),
  });
  expect(await list()).toContainEqual(
    expect.objectContaining({ id: 6101, name: "Rice", isUsed: false }),
  );
  // Without "all", only used commodities are listed, and a new farm has none.
  expect((await ask("{ getCommodities { id } }")).data.getCommodities).toEqual([]);
});

test.each([
  ["seed as it was measured", { seedUnitType: "WEIGHT" }],
  ["grain in the unit that the exchange prices", { defaultYieldUnit: "TON" }],
])("keeps measuring %s", async (_, changes) => {
  const farm = await openFarm();
  await farm.signIn();
  const [corn] = farm.records().list("Commodity", { name: "Corn" });
  const { errors } = await update({ id: corn.id, ...changes });
  // The refusal must be filed under the very field that the case changed.
  expect(Object.keys(errors[0].extensions.fields)).toContain(Object.keys(changes)[0]);
});

describe("another yield unit", () => {
  let farm: Farm;
  let hay: number;

  beforeEach(async () => {
    farm = await openFarm();
    await farm.signIn();
    hay = farm.records().list("Commodity", { name: "Alfalfa" })[0].id;
  });

  // Grows 10 acres of hay at 5 tons an acre and returns the crop's id. Farm and hay are read when
  // it is called, after beforeEach has set them.
  const growHay = () =>
    farm.visit().create("Crop", {
      ...{ acreage: 10, commodity: hay, cropYear: 2024, yield: 5, yieldUnit: "TON" },
      field: farm.records().list("Field", { name: "Schoolhouse" })[0].id,
    }).id;

  it("converts the yields that were entered", async () => {
    const id = growHay();
    expect((await update({ id: hay, defaultYieldUnit: "POUND" })).errors).toBeUndefined();
    const { data } = await ask(`{ getFieldCrops(commodities: [${hay}]) { id yieldPerAcre } }`);
    // 5 tons of 2,000 pounds each are 10,000 pounds an acre.
    expect(data.getFieldCrops).toContainEqual({ id, yieldPerAcre: 10_000 });
  });

  // The records are made by functions because this table is built before beforeEach has run, when
  // there is no farm or hay yet.
  it.each<[string, () => unknown]>([
    [
      "marketing plans",
      () =>
        farm.visit().create("MarketedCrop", {
          ...{ acresPlanted: 10, averageYield: 5, commodity: hay, name: "Hay", year: 2024 },
        }),
    ],
    [
      "contracts",
      () =>
        farm.visit().create("CashContract", { commodity: hay, contractType: "CASH", quantity: 5 }),
    ],
    [
      "lease terms",
      () => {
        // The id is taken out so that the copy becomes a lease of its own. It keeps a single term,
        // one with a yield trigger, turned over to hay.
        const [{ id, ...lease }] = farm.records().list<LeaseValues>("LeaseAgreement");
        const [term] = lease.terms.filter(({ yieldTrigger }) => yieldTrigger);
        farm.records().create("LeaseAgreement", { ...lease, terms: [{ ...term, commodity: hay }] });
      },
    ],
    [
      "yield histories",
      () => {
        const [{ id }] = farm.records().list("Field", { name: "Schoolhouse" });
        const productionHistory = [{ commodity: hay, id: 1, yieldPerAcre: 5 }];
        farm.records().update("Field", id, { productionHistory });
      },
    ],
    [
      "yield maps",
      () => farm.records().create("FieldLayer", { crop: growHay(), type: "yield.512" }),
    ],
  ])("is refused while %s tell amounts in the former one", async (uses, make) => {
    make();
    const { errors } = await update({ id: hay, defaultYieldUnit: "POUND" });
    expect(errors[0].extensions.fields).toEqual({
      defaultYieldUnit: `Its ${uses} are in tons, so this unit can't change.`,
    });
    // Only the unit is held fast: the same commodity can still be renamed.
    expect((await update({ id: hay, name: "Lucerne" })).errors).toBeUndefined();
  });
});

test("creates a commodity for who may", async () => {
  const farm = await openFarm();
  // The input is valid, so the 403 can only come from the contributor's rights. The manager then
  // sends the same input and succeeds.
  await farm.signIn("contributor");
  expect((await create({})).errors[0]).toMatchObject({
    message: "forbidden",
    extensions: { status: 403 },
  });
  await farm.signIn("manager");
  expect((await create({})).data.createCommodity).toEqual({
    ok: true,
    commodity: { name: "Emmer", isUsed: true, marketSymbol: null },
  });
});

// " corn " collides with the standard "Corn", so names are compared without outer spaces or case.
// A gddTceil alone is refused for the missing gddTbase, and 50 with 50 because the upper value has
// to exceed the lower.
test.each([
  [{ name: " corn " }, "name"],
  [{ abbr: "E M" }, "abbr"],
  [{ color: "mauve" }, "color"],
  [{ bushelSize: 0 }, "bushelSize"],
  [{ gddTceil: 86 }, "gddTbase"],
  [{ gddTbase: 50, gddTceil: 50 }, "gddTceil"],
  [{ defaultSeedApplyUnit: "SEED_80K" }, "defaultSeedApplyUnit"],
  [{ defaultYieldUnit: "GALLON" }, "defaultYieldUnit"],
  [{ dryMoisture: 101 }, "dryMoisture"],
])("refuses a commodity with %o", async (changes, field) => {
  const farm = await openFarm();
  await farm.signIn();
  const { errors } = await create(changes);
  // Other fields may be refused as well, as long as the expected one is among them.
  expect(Object.keys(errors[0].extensions.fields)).toContain(field);
});
