/*
 * Checks the schemas for an activity's input and for a part of a mix, mostly by the exact messages
 * they give. The unit rule reads products and units from the cache, so the tests that judge units
 * load both through the marketing client first. The tables of cases then change a valid value and
 * compare all the messages that come back.
 */
import { openSignedInFarm } from "@test/openSignedInFarm";
import { afterEach, expect, it } from "vitest";
import { type AnyObjectSchema, ValidationError } from "yup";
import { marketingClient } from "@/collection/graphql/clients";
import { getProducts } from "@/collection/graphql/products";
import { IngredientSchema } from "@/collection/graphql/recipes";
import { getAllUnits } from "@/collection/graphql/units";
import "@/collection/graphql/units/registerEnumerations";
import { ActivityInputInputSchema } from "./ActivityInputInputSchema";

// The last test needs a cache without units, which those loaded by an earlier test would spoil.
afterEach(() => marketingClient.clearStore());

/** Loads what the unit rule reads from the cache, and tells the ids of a product of each kind. */
const loadProducts = async () => {
  const farm = await openSignedInFarm();
  const records = farm.records();
  const count = records.list("SeedProduct", { name: "H108-27" })[0].id;
  const volume = records.list("ChemicalProduct", { name: "Atrazine 4L" })[0].id;
  const weight = records.list("FertilizerProduct", { name: "Urea" })[0].id;
  await marketingClient.query({
    query: getProducts,
    variables: { productIds: [count, volume, weight] },
  });
  // Without the units, the rule would answer "Source data not loaded" for each unit it judges.
  await marketingClient.query({ query: getAllUnits });
  return { count, volume, weight };
};

/**
 * Returns the messages of all failed rules, or an empty list for a valid value. Validation can be
 * synchronous because the unit rule only reads the cache.
 */
const check = (schema: AnyObjectSchema, value: object): string[] => {
  try {
    // With `abortEarly` off, yup collects the failures instead of stopping at the first, so a case
    // also proves that no second message appears.
    schema.validateSync(value, { abortEarly: false });
    return [];
  } catch (error) {
    // Anything but a failed validation is an error in the set-up or the schema and must fail the
    // test.
    if (!ValidationError.isError(error)) throw error;
    return error.errors;
  }
};

it("tells what is wrong with an input in the words of the form", async () => {
  const { count, volume, weight } = await loadProducts();
  // `SEED` suits the seed product only, so a case that changes just the product makes the unit
  // wrong.
  const valid = { amount: 1, amountRate: "TOTAL", amountUnit: "SEED", product: count };
  const units = "Unit must be one of the following values:";
  // A case without a message must pass. An amount of 1.234567 does, as amounts have no limit on
  // decimals, while an area of 1.234 has more than the two allowed.
  const cases: [object, string?][] = [
    [{ area: 10, areaUnit: "ACRE" }],
    [{ amount: 1.234567 }],
    [{ amount: undefined }, "Amount is a required field"],
    [{ amount: -1 }, "Amount can not be below zero"],
    [{ amount: 10_000_000 }, "Amount is too large"],
    [{ amountRate: "" }, "Rate is a required field"],
    [{ amountRate: null }, "Rate is a required field"],
    [{ amountRate: "TEST" }, "Rate is invalid"],
    [{ amountUnit: undefined }, "Unit is a required field"],
    [{ amountUnit: "GALLON", product: volume }],
    [{ amountUnit: "POUND", product: weight }],
    [
      { amountUnit: "POUND" },
      `${units} 100k seed, 10k seed, 140k seed, 1M seed, 1k seed, 200k seed, 220k seed, 230k seed, 600k seed, 750k seed, 80k seed, seed`,
    ],
    [
      { product: volume },
      `${units} acre foot, acre inch, cubic foot, cubic yard, gallon, liter, milliliter, ounce, pint, quart`,
    ],
    [{ product: weight }, `${units} gram, hundredweight, kilogram, ounce, pound, ton, tonne`],
    [{ product: 1 }, "Unit is invalid"],
    [{ amountUnit: undefined, product: undefined }, "Input product is a required field"],
    [{ amountUnit: undefined, product: "" }, "Input product is required"],
    [{ area: null, areaUnit: null }],
    [{ area: -1 }, "area must be greater than or equal to 0"],
    [{ area: 1.234 }, "area must be less than 2 decimal place(s)"],
    [{ areaUnit: "BLAH" }, "areaUnit is invalid"],
    [{ id: 0 }, "id must be greater than 0"],
    [{ id: 1.1 }, "id must be an integer"],
  ];
  for (const [change, message] of cases) {
    const errors = check(ActivityInputInputSchema, { ...valid, ...change });
    // The change stands on both sides so that a failure shows which case it was.
    expect([change, errors]).toEqual([change, message ? [message] : []]);
  }
  // An empty string isn't absent to `skipAbsent`, which passes over null and undefined only, so
  // the unit is judged even without a product.
  const empty = { amount: "", amountRate: "", amountUnit: "", product: null };
  expect(check(ActivityInputInputSchema, empty)).toHaveLength(4);
});

it("tells what is wrong with a part of a mix", async () => {
  const { volume } = await loadProducts();
  // The unchanged value is the first case, so an amount of zero must pass.
  const valid = { amount: 0, amountUnit: "PINT", product: volume, rateUnit: "PER_ACRE" };
  const cases: [object, string?][] = [
    [{}],
    [{ amount: 9_999_999.5 }, "Amount is too large"],
    [{ rateUnit: undefined }, "Rate is a required field"],
    [{ rateUnit: null }, "Rate is a required field"],
    [{ rateUnit: "" }, "Rate is invalid"],
    [{ rateUnit: 5 }, "Rate is invalid"],
    [{ enterpriseId: -1 }, "Enterprise id must be greater than or equal to 0"],
  ];
  for (const [change, message] of cases) {
    const errors = check(IngredientSchema, { ...valid, ...change });
    expect([change, errors]).toEqual([change, message ? [message] : []]);
  }
});

it("casts an input to what is sent", () => {
  const input = { amount: "12", amountRate: "PER_ACRE", amountUnit: "POUND", product: 4 };
  // `acreage` and `unitType` aren't in the schema, so `stripUnknown` drops them, and the text "12"
  // becomes the number 12.
  const row = { ...input, acreage: 3, unitType: "WEIGHT" };
  expect(ActivityInputInputSchema.cast(row, { stripUnknown: true })).toEqual({
    ...input,
    amount: 12,
  });
});

it("can't judge units before the server has told them", () => {
  const input = { amount: 1, amountRate: "TOTAL", amountUnit: "SEED", product: 1 };
  // The set compares distinct messages, so it doesn't matter how often this one is given.
  expect(new Set(check(ActivityInputInputSchema, input))).toEqual(
    new Set(["Source data not loaded"]),
  );
});
