/*
 * Runs the product hooks, queries and mutations against a test farm that records its requests and
 * can be changed or told to refuse. Product tests render hooks and count what was requested.
 * Purchase tests cast their values with the form's schema, save them through the client and read
 * the product's summary again, as the totals are worked out from purchases and applied work
 * together. The schema is also tried alone, for its messages, its casting and its handling of time
 * zones.
 */
import type { Farm } from "@test/farm";
import { openSignedInFarm } from "@test/openSignedInFarm";
import { renderHook, waitFor } from "@testing-library/react";
import { beforeEach, describe, expect, it, vi } from "vitest";
import { ValidationError } from "yup";
import { marketingClient } from "@/collection/graphql/clients";
import { getAllUnits } from "@/collection/graphql/units";
import "@/collection/graphql/units/registerEnumerations";
import { authentication } from "@/context/auth";
import {
  createProductPurchase,
  deleteProductPurchase,
  getMinimalPurchases,
  getProductPurchaseDetail,
  getProductPurchaseSummaries,
  ProductPurchaseInputSchema,
  searchProducts,
  updateProductPurchase,
  useProductById,
  useProductsById,
} from ".";

let farm: Farm;

// The tests count requests and change records, so each one opens a farm of its own.
beforeEach(async () => {
  farm = await openSignedInFarm();
});

/** All that was bought for it has been applied by now, whatever the day. */
const year = new Date().getFullYear() - 1;
/**
 * Looks through the three kinds in turn and takes the first match. A name that the farm doesn't
 * have fails here, at `.id` of undefined.
 */
const idOf = (name: string) => {
  const records = farm.records();
  const types = ["ChemicalProduct", "FertilizerProduct", "SeedProduct"];
  return types.flatMap((type) => records.list(type, { name }))[0].id;
};
/**
 * The bodies sent under one operation name. It filters by the name inside the GraphQL document,
 * which can differ from the name of the constant.
 */
const requestsOf = (name: string) =>
  farm.requests.filter(({ operation }) => operation === name).map(({ body }) => Object(body));

describe("a product", () => {
  it("is fetched by its id once, and found in the cache from then on", async () => {
    const id = idOf("H108-27");
    const first = renderHook(() => useProductById(id)).result;
    // The first render already reports loading, so a caller can tell a product on its way from one
    // that was never asked for.
    expect(first.current).toEqual({ loading: true, product: null });
    await waitFor(() =>
      expect(first.current).toMatchObject({
        loading: false,
        product: { commodity: { name: "Corn" }, id, shortDescription: "Halden Corn Seed" },
      }),
    );
    // No waiting here: the hook reads the cache while rendering, so the product is there at once
    // and the query is skipped.
    const second = renderHook(() => useProductById(id)).result;
    expect(second.current).toMatchObject({ loading: false, product: { id } });
    expect(requestsOf("getProduct")).toHaveLength(1);
  });

  it.each([undefined, null, 0])("is not asked for with the id %s", (id) => {
    const { result } = renderHook(() => useProductById(id));
    expect(result.current).toEqual({ loading: false, product: null });
    expect(requestsOf("getProduct")).toEqual([]);
  });

  it("is fetched together with others, each once and in one order", async () => {
    const ids = [idOf("Urea"), idOf("Potash"), idOf("Urea")];
    const { result } = renderHook(() => useProductsById(ids));
    await waitFor(() => expect(result.current.products).toHaveLength(2));
    // The hook sorts without a comparator, which compares numbers as text: 10 comes before 9. The
    // expected order has to be built the same way.
    const sorted = [...new Set(ids)].sort((a, b) => (`${a}` < `${b}` ? -1 : 1));
    expect(requestsOf("getProducts").map(({ variables }) => variables.productIds)).toEqual([
      sorted,
    ]);
    // An empty list skips the query, so this counts as answered with nothing and not as loading or
    // failed.
    const none = renderHook(() => useProductsById([])).result;
    expect(none.current).toMatchObject({ hasFailed: false, loading: false, products: [] });
  });

  it("is searched for among those that the farm uses and those it doesn't", async () => {
    const { data } = await marketingClient.query({
      query: searchProducts,
      variables: { search: "ATRAZ", sortCropYear: year, types: ["CHEMICAL"] },
    });
    // Both names match the search, and `used` alone decides which list a product lands in.
    expect(data?.usedProducts.map(({ name }) => name)).toEqual(["Atrazine 4L"]);
    expect(data?.popularProducts.map(({ name }) => name)).toEqual(["Atrazine 90DF"]);
  });
});

describe("purchases", () => {
  // Goes past the cache, as the totals must come from the server after each change. Gives
  // undefined when the product has no summary for the year.
  const readSummary = async (product: number) => {
    const { data } = await marketingClient.query({
      fetchPolicy: "network-only",
      query: getProductPurchaseDetail,
      variables: { products: [product], year },
    });
    return data?.purchaseSummaries?.[0];
  };
  // Casts as the form does, but doesn't validate. The given values are spread last, so they win
  // over the default crop year and date.
  const save = (values: object) =>
    marketingClient.mutate({
      mutation: createProductPurchase,
      variables: {
        productPurchase: ProductPurchaseInputSchema.cast(
          { cropYear: year, date: `${year}-01-05`, ...values },
          { stripUnknown: true },
        ),
      },
    });

  it("add up with what was applied, whatever units they were made in", async () => {
    const product = idOf("Glyphosate 5.4");
    const before = await readSummary(product);
    // The cost is a total, so the price per unit is worked out from it: 50 / 8 quarts = 6.25.
    const purchase = { amount: 8, amountUnit: "QUART", cost: 50, costRate: "TOTAL", product };
    const { data } = await save(purchase);
    expect(data?.createProductPurchase?.productPurchase).toMatchObject({
      costPerUnit: "6.25",
      costTotal: "50.00",
      date: `${year}-01-05`,
      vendor: { name: "" },
    });

    const after = await readSummary(product);
    expect(after?.amountPurchasedUnit).toBe("GALLON");
    // The summary counts in gallons, and 8 quarts are 2 of them. The product must have a summary
    // beforehand, or `before` gives NaN.
    expect(after?.amountPurchasedTotal).toBe(Number(before?.amountPurchasedTotal) + 2);
    expect(Number(after?.costTotal)).toBeCloseTo(Number(before?.costTotal) + 50);
    // Each input's amount is per acre, so it is multiplied by the acreage before it is added up.
    // Dividing by 128 brings the sum to the gallons of the summary.
    const applied = after?.activityInputs.reduce(
      (sum, { amount, acreage }) => sum + Number(amount) * acreage,
      0,
    );
    expect(after?.amountAppliedTotal).toBeCloseTo(Number(applied) / 128, 3);
    expect(after?.amountRemainingTotal).toBeCloseTo(
      Number(after?.amountPurchasedTotal) - Number(after?.amountAppliedTotal),
    );
  });

  it("change wherever they are shown, and go with the next answer", async () => {
    const product = idOf("Ag Lime");
    const values = { amount: 40, amountUnit: "TON", cost: 24, costRate: "PER_UNIT", product };
    const { data } = await save(values);
    const id = data?.createProductPurchase?.productPurchase?.id ?? 0;
    const summary = await readSummary(product);
    // The rate is per unit this time, so 40 tons at 24 make 960. Nothing was applied, which shows
    // as null and not as 0.
    expect(summary).toMatchObject({ amountAppliedTotal: null, costTotal: "960.00" });

    const changed = { ...values, cropYear: year, date: `${year}-02-01`, id, vendor: " Quarry " };
    await marketingClient.mutate({
      mutation: updateProductPurchase,
      variables: { productPurchase: { ...ProductPurchaseInputSchema.cast(changed), id } },
    });
    // `readQuery` doesn't go to the server, so the new vendor must be in the cache by the time the
    // mutation is done. The cast has trimmed the name.
    const cached = marketingClient.readQuery({
      query: getProductPurchaseDetail,
      variables: { products: [product], year },
    });
    expect(cached?.purchaseSummaries?.[0].purchases[0].vendor.name).toBe("Quarry");

    await marketingClient.mutate({
      mutation: deleteProductPurchase,
      variables: { productPurchaseId: id },
    });
    // This was the product's only purchase and no work applied it, so its whole summary goes too.
    expect(await readSummary(product)).toBeUndefined();
  });

  // Planned work keeps the product in the list, though without applied amounts; cancelled work
  // leaves no trace of it.
  it.each([
    ["PLANNED", { activityInputs: [], amountAppliedTotal: null, purchases: [] }],
    ["CANCELLED", undefined],
  ])("are missing for what only %s work applies", async (status, expected) => {
    const records = farm.records();
    const [crop] = records.list("Crop", { cropYear: year });
    const [activity] = records.related("Activity", "crop", crop!.id);
    const product = idOf("Atrazine 90DF");
    // The product must start without purchases or work, or the summary below could stem from
    // something other than the changed activity.
    expect(await readSummary(product)).toBeUndefined();
    const input = { id: 1, amount: 2, amountRate: "PER_ACRE", amountUnit: "POUND", product };
    // Replaces the inputs and the status in one go, so the activity holds this product alone.
    records.update("Activity", activity!.id, { inputs: [input], status });
    const summary = await readSummary(product);
    if (expected) expect(summary).toMatchObject(expected);
    else expect(summary).toBeUndefined();
  });

  it("that the server declines are failures", async () => {
    farm.refuse("createProductPurchase");
    const product = idOf("Urea");
    const purchase = { amount: 1, amountUnit: "TON", cost: 5, costRate: "TOTAL", product };
    // The refusal has to reject the promise; a mutation that resolved without data would pass for
    // a saved purchase.
    await expect(save(purchase)).rejects.toThrow("declined");
  });

  it("are counted without the filters that the list has", async () => {
    const { data } = await marketingClient.query({
      query: getProductPurchaseSummaries,
      variables: { productTypes: ["WATER"], year },
    });
    // No product passes the filter, yet the count in the same answer still covers the whole year,
    // since that field is given only the year.
    expect(data?.purchaseSummaries).toEqual([]);
    expect(data?.totalPurchaseCount?.length).toBeGreaterThan(10);
  });

  it("are left out for those who may not read inputs", async () => {
    // Empties the cache first, so that what the former user was allowed to read can't answer for
    // the new one.
    await marketingClient.clearStore();
    await farm.signIn("marketing_advisor");
    await authentication();
    const { data } = await marketingClient.query({
      query: getMinimalPurchases,
      variables: { year },
    });
    // The only field of this query needs the right to read inputs. Without that right nothing is
    // left to ask for, and the data is an empty object and not an error.
    expect(data).toEqual({});
  });
});

describe("the schema of a purchase", () => {
  const valid = {
    amount: 1,
    amountUnit: "GALLON",
    cost: 2.5,
    costRate: "TOTAL",
    cropYear: 2021,
    date: "2021-01-01",
    product: 4,
  };
  // Gives all messages for one changed field, as `abortEarly` is off: a second, unexpected
  // complaint would show as well. Errors that aren't about validation are thrown on, so they can't
  // pass for messages.
  const check = (change: object) => {
    try {
      ProductPurchaseInputSchema.validateSync({ ...valid, ...change }, { abortEarly: false });
      return [];
    } catch (error) {
      if (!ValidationError.isError(error)) throw error;
      return error.errors;
    }
  };

  it("tells what is wrong in the words of the form", async () => {
    await marketingClient.query({ query: getAllUnits });
    // A case without a message must be accepted: an amount of -1 passes, as only 0 is ruled out.
    // An empty text for a number casts to NaN, so the words of `typeError` appear and not those of
    // `required`.
    const cases: [object, string?][] = [
      [{}],
      [{ amount: undefined }, "Amount is a required field"],
      [{ amount: 0 }, "Amount can not be 0"],
      [{ amount: -1 }],
      [{ amountUnit: undefined }, "Unit is a required field"],
      [{ amountUnit: "BARREL" }, "Unit is invalid"],
      [{ cost: undefined }, "Cost is a required field"],
      [{ cost: "" }, "Cost is a required field"],
      [{ cost: 0 }, "Cost must be more than 0"],
      [{ cost: 1.234 }, "Cost is an invalid currency amount"],
      [{ cost: 3.01 }],
      [{ costRate: undefined }, "Rate is a required field"],
      [{ costRate: "PER_ACRE" }, "Rate is invalid"],
      [{ cropYear: undefined }, "Crop year is a required field"],
      [{ cropYear: 0 }, "Crop year must be greater than 0"],
      [{ date: undefined }, "Purchase date is a required field"],
      [{ id: 0 }, "id must be greater than 0"],
      [{ id: 1.5 }, "id must be an integer"],
      [{ product: "" }, "Input is required"],
      [{ product: undefined }, "Input is a required field"],
      [{ vendor: null }],
    ];
    for (const [change, message] of cases) {
      // The change stands on both sides so that a failure shows which case it was.
      expect([change, check(change)]).toEqual([change, message ? [message] : []]);
    }
  });

  it("casts a row of the form to what is sent", () => {
    const row = {
      ...valid,
      cost: "12.50",
      costTotal: "1.00",
      unitType: "VOLUME",
      vendor: " Coop ",
    };
    // `stripUnknown` is what drops `costTotal` and `unitType`. The date is taken out because it
    // turns from text into a Date and can't equal the one in `valid`.
    const { date, ...sent } = ProductPurchaseInputSchema.cast(row, { stripUnknown: true });
    const { date: _, ...rest } = valid;
    expect(sent).toEqual({ ...rest, cost: 12.5, vendor: "Coop" });
    expect(date).toBeInstanceOf(Date);
  });

  // Midnight in Chicago is 06:00 UTC on the same day and is kept. In Berlin it is 23:00 UTC on the
  // day before, so the later midnight, that of UTC, is sent instead.
  it.each([
    ["America/Chicago", "2021-01-01T06:00:00.000Z"],
    ["Europe/Berlin", "2021-01-01T00:00:00.000Z"],
    ["Pacific/Auckland", "2021-01-01T00:00:00.000Z"],
  ])("sends the picked day from %s", (timeZone, moment) => {
    vi.stubEnv("TZ", timeZone);
    const { date } = ProductPurchaseInputSchema.cast(valid);
    expect(JSON.stringify(date)).toBe(JSON.stringify(moment));
    // Casting twice must not move the day: 00:00 UTC is 01:00 in Berlin, still January 1, and
    // leads to the same moment.
    expect(ProductPurchaseInputSchema.cast({ ...valid, date }).date).toEqual(date);
    vi.unstubAllEnvs();
  });
});
