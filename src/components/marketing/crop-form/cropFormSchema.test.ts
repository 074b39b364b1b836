/*
 * Checks the rules of the plan schema and what is finally sent, without rendering a form. `check`
 * validates a valid base plan with some values replaced and returns the messages by path, so an
 * empty object means that nothing is wrong. `send` casts the same base plan and passes it to
 * `sanitizeMarketedCrop`.
 */
import { expect, it } from "vitest";
import { ValidationError } from "yup";
import type { CommodityFragment } from "@/collection/graphql/generated";
import { CropFormSchema } from "./cropFormSchema";
import { sanitizeMarketedCrop } from "./cropValues";

const commodity = (id: number, marketSymbol: string | null): CommodityFragment => ({
  ...{
    abbr: "C",
    bushelSize: 56,
    color: "yellow",
    dryMoisture: 15,
    gddTbase: 50,
    gddTceil: 86,
    id,
  },
  ...{ defaultSeedApplyUnit: null, defaultSeedPurchaseUnit: null, defaultYieldUnit: "BUSHEL" },
  ...{ isExchangeTraded: Boolean(marketSymbol), isUsed: true, marketSymbol, name: "Corn" },
  ...{ offersEnabled: false, seedUnitType: "VOLUME" },
});
/**
 * Has a market symbol, so the exchange prices it unless that is disabled. Hay has none and needs a
 * budget price.
 */
const corn = commodity(1, "ZC");
const hay = commodity(2, null);

/**
 * Numbers are text here, as they come from the input boxes, so the cast is tested along with the
 * rules.
 */
const plan = {
  ...{ acresPlanted: "10.5", averageYield: "5.55", commodity: corn, harvestBasis: "-0.25" },
  ...{ name: " Corn ", productionCost: "600", year: 2024 },
};

/** What of the plan is wrong, and why. */
const check = (values: object, context = {}) => {
  try {
    // Without `abortEarly: false` yup would stop at the first fault, and a case with an unexpected
    // second one would still pass.
    CropFormSchema.validateSync({ ...plan, ...values }, { abortEarly: false, context });
    return {};
  } catch (error) {
    if (!ValidationError.isError(error)) throw error;
    // Keyed by path, so of two faults in the same value just the later message remains.
    return Object.fromEntries(error.inner.map(({ message, path }) => [path, message]));
  }
};

const costs = (...itemizedProductionCosts: object[]) => ({
  itemizedProductionCosts,
  useItemizedProductionCosts: true,
});
const incomplete = { itemizedProductionCosts: "Amount > 0 and select category" };
const noPrice = { harvestPrice: "Budget price must be greater than zero" };
const noCost = { productionCost: "Production costs must be greater than 0.01" };

// Each row has the replaced values and then the expected faults. Limits are tested from both
// sides: a price of 0.005 is refused and 0.01 accepted. The row without a commodity brings a
// harvest price, because without a market symbol a budget price is required too and would add a
// second fault.
it.each([
  [{}, {}],
  [{ name: " " }, { name: "Name is a required field" }],
  [{ commodity: null, harvestPrice: 1 }, { commodity: "Commodity is a required field" }],
  [{ acresPlanted: "" }, { acresPlanted: "Crop acres must be greater than zero" }],
  [{ averageYield: -5.55 }, { averageYield: "Average yield must be greater than zero" }],
  [{ harvestBasis: "." }, { harvestBasis: "Harvest basis is invalid" }],
  [{ harvestBasis: "" }, {}],
  [{ commodity: hay }, noPrice],
  [{ disableExchangePricing: true, harvestPrice: "0.005" }, noPrice],
  [{ disableExchangePricing: true, harvestPrice: "0.01" }, {}],
  [{ productionCost: "0" }, noCost],
  [{ productionCost: "0.01" }, {}],
  [costs(), incomplete],
  [costs({ category: "SEED", cost: "1" }, { category: "SELECT", cost: "1" }), incomplete],
  [costs({ category: "SEED", cost: "0" }), incomplete],
  [costs({ category: "SEED", cost: "1" }), {}],
])("a plan with %j has the faults %j", (values, faults) => {
  expect(check(values)).toEqual(faults);
});

it("a second plan of a crop must say for which fields it is", () => {
  // Corn is already planned as number 7, while hay has no id and is therefore just a suggestion.
  const marketedCrops = [{ commodity: corn, id: 7 }, { commodity: hay }];
  expect(check({}, { marketedCrops })).toEqual({ fields: "Fields is a required field" });
  expect(check({ fields: [3] }, { marketedCrops })).toEqual({});
  // Editing plan 7 itself: it isn't compared with itself, so its fields may stay empty.
  expect(check({}, { id: 7, marketedCrops })).toEqual({});
  // What could be planned is no plan.
  expect(check({ commodity: hay, harvestPrice: 9 }, { marketedCrops })).toEqual({});
});

/**
 * Casting converts text and fills in defaults but runs none of the tests, so unfinished costs get
 * as far as the sanitizer.
 */
const send = (values: object) =>
  sanitizeMarketedCrop(CropFormSchema.cast({ ...plan, createFieldCrops: true, ...values }));

it("sends one price with the basis, and no cost that was only begun", () => {
  // The second cost has no category, gets the placeholder by default and is left out. The exchange
  // prices corn, so the harvest price is null, and the single cost of 600 is sent although the
  // costs are itemized.
  expect(send({ ...costs({ category: "SEED", cost: "118.5" }, { cost: "5" }) })).toEqual({
    ...{ acresPlanted: 10.5, averageYield: 5.55, commodityId: 1, disableExchangePricing: false },
    ...{ fields: [], harvestBasis: -0.25, name: " Corn ", productionCost: 600, year: 2024 },
    ...{ harvestPrice: null, productionCostUnit: "PER_ACRE", useItemizedProductionCosts: true },
    itemizedProductionCosts: [{ category: "SEED", cost: 118.5, unit: "PER_ACRE" }],
  });
  // An emptied basis is sent as null and not as zero.
  expect(send({ harvestBasis: "" })).toMatchObject({ harvestBasis: null });
  // Grain that is sold already is still valued by the basis.
  expect(send({ disableExchangePricing: true, harvestPrice: "4.5" })).toMatchObject({
    harvestBasis: -0.25,
    harvestPrice: 4.5,
  });
  // Hay isn't priced by an exchange, so the -0.25 of the base plan is replaced by zero and the
  // budget price is sent.
  expect(send({ commodity: hay, harvestPrice: "90" })).toMatchObject({
    harvestBasis: 0,
    harvestPrice: 90,
  });
});
