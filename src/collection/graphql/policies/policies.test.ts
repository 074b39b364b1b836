/*
 * Tests the type policies through a real `InMemoryCache` built from `cacheConfig`, so the way they
 * are installed is tested too. The first group puts a record straight into a cache and reads one
 * field of it through `read`. The later tests write query results and read them back, since
 * merging and keys come into play only on writing. Each test works on caches of its own; the
 * mocked error report is the one thing they share.
 */
import { gql, InMemoryCache, type NormalizedCacheObject } from "@apollo/client";
import dayjs from "dayjs";
import { parse } from "graphql";
import { describe, expect, it, vi } from "vitest";
import { captureException } from "@/lib/errors/report";
import { cacheConfig } from "../cache";

// The policy catches the error of an unknown unit, so the test needs this mock to see it.
vi.mock("@/lib/errors/report", () => ({ captureException: vi.fn() }));

/** Reads a field as a screen would, from a cache that holds this record and perhaps others. */
const read = (type: string, record: object, field: string, others: NormalizedCacheObject = {}) => {
  // Every case uses the id `Record:1`, so a shared cache would mix the fields of one case into the
  // next.
  const cache = new InMemoryCache(cacheConfig);
  // `restore` takes the records as they stand, without keys or merge functions, so only the
  // reading is tested here. That is why `Record:1` need not fit the type's own key.
  cache.restore({ ...others, "Record:1": { __typename: type, id: 1, ...record } });
  const fragment = parse(`fragment Read on ${type} { value: ${field} }`);
  // If the field can't be read, `readFragment` gives null as a whole and this yields undefined,
  // which doesn't pass for an expected null.
  return cache.readFragment<{ value: unknown }>({ id: "Record:1", fragment })?.value;
};

/**
 * Counts from today, -1 being yesterday. A fixed date would slip into the past and turn a planned
 * activity into an overdue one.
 */
const day = (offset: number) => dayjs().add(offset, "day").format("YYYY-MM-DD");

/**
 * The key is what the cache makes of this type and id, so a product with `commodityId` 7 finds the
 * record.
 */
const corn = {
  "Commodity:7": {
    __typename: "Commodity",
    abbr: "C",
    bushelSize: 56,
    color: "yellow",
    defaultSeedApplyUnit: null,
    defaultSeedPurchaseUnit: null,
    defaultYieldUnit: "BUSHEL",
    dryMoisture: 15,
    gddTbase: 50,
    gddTceil: 86,
    id: 7,
    isExchangeTraded: true,
    isUsed: true,
    marketSymbol: "ZC",
    name: "white corn",
    offersEnabled: true,
    seedUnitType: "COUNT",
  },
};
/**
 * In restored data a link to another record is an object with `__ref`, not the record itself.
 */
const cornReference = { __ref: "Commodity:7" };
/**
 * Has the same key as corn, so `cornReference` leads to whichever of the two a case puts into the
 * cache.
 */
const barley = {
  "Commodity:7": { ...corn["Commodity:7"], isExchangeTraded: false, name: "barley" },
};

describe("fields that the cache computes or rewrites", () => {
  // Some numbers are picked because plain arithmetic gets them wrong: 1.005 * 100 is
  // 100.49999999999999, which would round to 1 and not 1.01, and 0.3 - 0.1 is 0.19999999999999998.
  it.each([
    ["Activity", { status: "PLANNED", date: day(-1) }, "statusText", "Overdue"],
    ["Activity", { status: "PLANNED", date: day(-1) }, "isPlanned", true],
    ["Activity", { status: "PLANNED", date: day(0) }, "isOverdue", false],
    ["Activity", { status: "PLANNED", date: null }, "statusText", "Planned"],
    ["Activity", { status: "DONE", date: day(-9) }, "statusText", "Done"],
    ["Activity", { status: "CANCELLED", date: day(-9) }, "isCancelled", true],
    ["ActivityInput", { area: 1.005 }, "area", 1.01],
    ["ActivityInput", { area: 12.345 }, "area", 12.35],
    ["ActivityInput", { area: 0.0000001 }, "area", 0],
    ["ActivityInput", { area: null }, "area", null],
    ["ActivityInput", {}, "area", 0],
    ["CashContract", { buyer: "  ACME Grain " }, "buyerName", "acme grain"],
    ["CashContract", { buyer: null }, "buyerName", "unassigned"],
    ["CashContract", { contractStatus: "PENDING" }, "contractStatus", "OPEN"],
    ["CashContract", { contractStatus: "CLOSED" }, "contractStatus", "CLOSED"],
    ["OptionsContract", { contractType: "LONG_PUT" }, "contractSubtype", "LONG_PUT"],
    ["FieldRainfallHistory", { date: "2021-12-31" }, "lookup", "12-31"],
    ["FieldHeatHistory", { date: "2021-12-31" }, "day", "31"],
    ["FieldHeatHistory", { date: null }, "lookup", ""],
    ["HistoricalGDDAverage", { month: 3, day: 7 }, "lookup", "03-07"],
    ["HistoricalRainfallAverage", { month: 12, day: null }, "lookup", "12-00"],
    ["LegacyPerson", { firstName: "Ada", lastName: null }, "fullName", "Ada"],
    ["LegacyProduct", { unitType: "count" }, "unitType", "SEED_COUNT"],
    ["LegacyProduct", { unitType: null }, "unitType", null],
    ["ProductPurchaseSummary", purchase(0.3, 0.1), "amountRemainingTotal", 0.2],
    ["ProductPurchaseSummary", purchase(100, null), "amountRemainingTotal", 100],
    ["ProductPurchaseSummary", purchase(null, 5), "amountRemainingTotal", null],
    ["ProductPurchaseSummary", purchase(1, 1), "amountRemainingUnit", "GALLON"],
    ["ProductRecipeIngredient", { amountUnit: "100k seed" }, "amountUnit", "SEED_100K"],
    ["ProductRecipeIngredient", { amountUnit: "GALLON" }, "amountUnit", "GALLON"],
    ["ProductRecipeIngredient", { rateUnit: "per-acre" }, "rateUnit", "PER_ACRE"],
    ["UserConfig", { fieldViewType: null }, "fieldViewType", "cards"],
    ["UserConfig", { didOnboarding: true }, "didOnboarding", true],
    ["ChemicalProduct", herbicide, "shortDescription", "Generic Herbicide (Restricted)"],
    ["FertilizerProduct", fertilizer(0), "shortDescription", "Generic Fertilizer, 11-52-0"],
    ["FertilizerProduct", fertilizer(null), "shortDescription", "Generic Fertilizer"],
    ["SeedProduct", seed, "shortDescription", "Prairie White Corn Seed"],
    ["WaterProduct", { brand: "", manufacturer: "" }, "shortDescription", "Generic Water"],
  ])("%s %j reads %s as %j", (type, record, field, expected) => {
    // Only the seed row needs the commodity beside it: its name "white corn" becomes "White Corn"
    // in the description.
    expect(read(type, record, field, corn)).toEqual(expected);
  });

  it("reads a recipe's unknown unit as none, and reports it", () => {
    const ingredient = { amountUnit: "barrel", rateUnit: "total" };
    expect(read("ProductRecipeIngredient", ingredient, "amountUnit")).toBeNull();
    const error = expect.objectContaining({
      message: 'Unexpected product recipe unit "barrel"',
    });
    expect(captureException).toHaveBeenCalledWith(error);
    // The rate beside the unknown unit still reads, as each field fails by itself.
    expect(read("ProductRecipeIngredient", ingredient, "rateUnit")).toBe("TOTAL");
  });

  // What isn't a number above zero counts as no harvest price: undefined and "not-a-number" become
  // NaN, and NaN > 0 is false. In the last row the cache lacks the commodity, so nothing says that
  // it trades on an exchange.
  it.each([
    [undefined, corn, true],
    ["not-a-number", corn, true],
    [0, corn, true],
    [1, corn, false],
    [0, barley, false],
    [0, {}, false],
  ])("with the harvest price %j speculation is allowed only on an exchange", (price, crops, is) => {
    const crop = { commodity: cornReference, harvestPrice: price };
    expect(read("MarketedCrop", crop, "allowsSpeculativeContracts", crops)).toBe(is);
  });

  it("finds the commodity of an older product once it is known", () => {
    const field = "commodity { name }";
    expect(read("LegacyProduct", { commodityId: 7 }, field, corn)).toMatchObject({
      name: "white corn",
    });
    // The cache has no commodity 8, and a null id makes no reference at all; both must end as
    // null, not as a failed read.
    expect(read("LegacyProduct", { commodityId: 8 }, field, corn)).toBeNull();
    expect(read("LegacyProduct", { commodityId: null }, field, corn)).toBeNull();
  });
});

/**
 * The applied unit is left null, so that `amountRemainingUnit` has to fall back to the purchased
 * one.
 */
function purchase(bought: number | null, applied: number | null) {
  return {
    amountPurchasedTotal: bought,
    amountAppliedTotal: applied,
    amountAppliedUnit: null,
    amountPurchasedUnit: "GALLON",
  };
}

/**
 * Only potash varies: 0 must show up in the analysis, while null must drop it altogether.
 */
function fertilizer(percentPotash: number | null) {
  return { type: "FERTILIZER", percentNitrogen: 11, percentPhosphate: 52, percentPotash };
}

/**
 * Used in a table further up, which works because Vitest runs the body of a `describe` only after
 * the file has loaded.
 */
const herbicide = { chemicalType: "HERBICIDE", restrictedUse: true };
const seed = { brand: "Prairie", type: "SEED", commodity: cornReference };

describe("root fields", () => {
  it("answers a detail query from a record that a list has fetched", () => {
    const cache = new InMemoryCache(cacheConfig);
    // Only the list is written, never `getField`, so the later answer can come from nowhere but
    // the record of field 3.
    cache.writeQuery({
      query: gql`{ getFields { id name } }`,
      data: { getFields: [{ __typename: "Field", id: 3, name: "North 40" }] },
    });
    const readField = (fieldId: number) =>
      cache.readQuery({
        query: gql`query ($fieldId: Int!) { getField(fieldId: $fieldId) { id name } }`,
        variables: { fieldId },
      });
    expect(readField(3)).toMatchObject({ getField: { name: "North 40" } });
    // Null in place of the whole result means that the cache can't answer, so a screen would ask
    // the server.
    expect(readField(4)).toBeNull();
  });

  it("remembers that the server knows no such record, until it turns up", () => {
    const cache = new InMemoryCache(cacheConfig);
    const query = gql`{ getActivity(id: 5) { id } }`;
    // This null is an answer: the server has no such record. The next line therefore expects a
    // complete result that holds null, not null itself.
    cache.writeQuery({ query, data: { getActivity: null } });
    expect(cache.readQuery({ query })).toEqual({ getActivity: null });
    cache.writeQuery({
      query: gql`{ getActivities { id } }`,
      data: { getActivities: [{ __typename: "Activity", id: 5 }] },
    });
    // The list has brought activity 5, and a readable record counts for more than the remembered
    // null.
    expect(cache.readQuery({ query })).toMatchObject({ getActivity: { id: 5 } });
  });
});

it("a contract's futures month keeps what only some screens ask for, until it is another", () => {
  const cache = new InMemoryCache(cacheConfig);
  const whole = gql`{ getContract(id: 1) { id underlying { symbol expirationDate } } }`;
  const short = gql`{ getContract(id: 1) { id underlying { symbol shortName } } }`;
  const write = (query: typeof whole, values: object) => {
    const underlying = { __typename: "Underlying", ...values };
    const contract = { __typename: "FuturesContract", id: 1, underlying };
    cache.writeQuery({ query, data: { getContract: contract } });
  };
  write(whole, { expirationDate: "2025-12-12", symbol: "ZCZ25" });
  // Comes without the expiration date. As the symbol is the same, it must add to the stored month
  // and not replace it.
  write(short, { shortName: "Dec 25 Corn", symbol: "ZCZ25" });
  expect(cache.readQuery({ query: whole })).toMatchObject({
    getContract: { underlying: { expirationDate: "2025-12-12" } },
  });
  // Another symbol is another month, and the old expiration date must not be shown with it. So the
  // whole query lacks a field and reads null.
  write(short, { shortName: "Mar 26 Corn", symbol: "ZCH26" });
  expect(cache.readQuery({ query: whole })).toBeNull();
});

describe("cash contracts", () => {
  const query = gql`
    query list($buyers: [String], $itemsPerPage: Int, $page: Int) {
      getCashContracts(buyers: $buyers, itemsPerPage: $itemsPerPage, page: $page) {
        contracts { id }
        totalContracts
      }
    }
  `;
  // An answer in the server's form, which is also what a read of the joined list must equal.
  const page = (ids: number[], totalContracts: number) => ({
    getCashContracts: {
      __typename: "CashContractCollection",
      contracts: ids.map((id) => ({ __typename: "CashContract", id })),
      totalContracts,
    },
  });

  it("join page to page, each contract once, and keep the lists of two filters apart", () => {
    const cache = new InMemoryCache(cacheConfig);
    const write = (variables: object, data: object) => cache.writeQuery({ query, variables, data });
    write({ buyers: ["ACME"], itemsPerPage: 2, page: 1 }, page([1, 2], 4));
    // Page 2 starts at (2 - 1) * 2 = 2, so [1, 2] stays in front of [2, 3]. Contract 2 comes twice
    // and is kept once, and the total of the later page, 5, replaces 4.
    write({ buyers: ["ACME"], itemsPerPage: 2, page: 2 }, page([2, 3], 5));
    // `buyers` is part of the list's key, so this first page begins a list of its own and leaves
    // the other alone.
    write({ buyers: ["Coop"], itemsPerPage: 2, page: 1 }, page([9], 5));

    // Asks for page 1 and still gets all that is joined, as the paging arguments aren't part of
    // the key.
    const readList = (buyers: string[]) =>
      cache.readQuery({ query, variables: { buyers, itemsPerPage: 2, page: 1 } });
    expect(readList(["ACME"])).toEqual(page([1, 2, 3], 5));
    expect(readList(["Coop"])).toEqual(page([9], 5));
  });
});

it("puts new prices in the place of the old, so that an open page doesn't fill the memory", () => {
  const cache = new InMemoryCache(cacheConfig);
  const query = gql`{ quotes { commodity { id } priceSnapshot { current } } history { continuousHistory { close } } }`;
  const write = (price: number) => {
    // Neither the snapshots nor the history entries have an id, which is the case that
    // `keptByPlace` is for. The two quotes have different prices, so a place shared between them
    // would show in the comparison below.
    const data = {
      quotes: [1, 2].map((id) => ({
        __typename: "CommodityPriceQuote",
        commodity: { __typename: "Commodity", id },
        priceSnapshot: { __typename: "PriceSnapshot", current: id * price },
      })),
      history: {
        __typename: "ContinuousFuturesContract",
        continuousHistory: [4.5, price].map((close) => ({ __typename: "PriceSnapshot", close })),
      },
    };
    cache.writeQuery({ query, data });
    expect(cache.readQuery({ query })).toEqual(data);
    // The keys of all records in the cache; a price stored beside the old one would add another.
    return Object.keys(cache.extract());
  };
  // The left side runs first, so 4.6 is written over 4.61. Equal keys mean that the second write
  // added no record.
  expect(write(4.61)).toEqual(write(4.6));
});

it("keeps one user configuration, whatever it brings along", () => {
  const cache = new InMemoryCache(cacheConfig);
  const query = gql`{ userConfig { fieldViewType mapBounds { center zoom } } }`;
  // The record comes without an id and without the two fields asked for: its empty `keyFields`
  // give it one fixed key, and its policy fills in the defaults on reading.
  cache.writeQuery({ query, data: { userConfig: { __typename: "UserConfig" } } });
  expect(cache.readQuery({ query })).toMatchObject({
    userConfig: {
      fieldViewType: "cards",
      mapBounds: { center: "39.833333, -98.583333", zoom: 5 },
    },
  });
});
