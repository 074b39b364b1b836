/*
 * Checks the way from an address to the list: reading the filters, picking the fields, ordering
 * them and gathering them into groups. The cases share `noFilters`, on which each lays only what
 * it changes, and `createField`, which hands out rising ids.
 */
import { expect, it } from "vitest";
import type { BasicFieldFragment } from "@/collection/graphql/generated";
import type { RecentRainfall } from "@/collection/graphql/weather";
import { parse } from "@/lib/query-string";
import { filterFields } from "./filterFields";
import { getStartingFilters } from "./getStartingFilters";
import { organizeIntoGroups } from "./organizeIntoGroups";
import { sortByName, sortByRain } from "./sortFields";

/**
 * Stands for the user's own order and view. An address can replace the order, but not the view.
 */
const own = { sortCriteria: "default", viewType: "cards" };
const noFilters = getStartingFilters({}, own);

/**
 * The capital matters: compared as raw text, "Banana" would come before "apple".
 */
const groups = { apple: { id: 3, name: "apple" }, Banana: { id: 12, name: "Banana" } };

/**
 * Shared by all tests here, so ids never repeat but depend on what was created before.
 */
let lastId = 0;
/**
 * `values` is spread last, so that a case can replace any of the defaults.
 */
const createField = (name: string, values: Partial<BasicFieldFragment> = {}) => {
  lastId += 1;
  const field = { id: lastId, name, group: null, isIrrigated: null, provider: null, ...values };
  return field as BasicFieldFragment;
};
const namesOf = (fields: readonly { name: string }[]) => fields.map(({ name }) => name).join(", ");

// The fourth address has the wrong shapes: the object under `groups` becomes a text that is no
// number, hence NaN, while the lists given as order and search are ignored. The unknown key
// `campaign` is carried along.
it.each([
  ["groups%5B0%5D=12", { groups: [12] }],
  ["groups=12&irrigation=irrigation_true", { groups: [12], irrigation: ["irrigation_true"] }],
  [
    "commodities[0]=3&commodities[1]=7&sortCriteria=asc",
    { commodities: [3, 7], sortCriteria: "asc" },
  ],
  ["groups[a]=1&sortCriteria[0]=x&search[0]=x&viewType=list", { groups: [Number.NaN] }],
  ["campaign=spring", { campaign: "spring" }],
])("starts from the address %s", (address, expected) => {
  expect(getStartingFilters(parse(address), own)).toEqual({ ...noFilters, ...expected });
});

/**
 * Creek is marked as not irrigated, whereas for Plot north nothing is known. Both must turn up
 * under "irrigation_false".
 */
const [pivot, creek, plot] = [
  createField("North Pivot", { group: groups.Banana, isIrrigated: true }),
  createField("Creek", { group: groups.apple, isIrrigated: false, provider: "CLIMATE" }),
  createField("Plot north"),
];
const crops = [
  { field: pivot, commodity: { id: 1 } },
  { field: plot, commodity: { id: 2 } },
];

// All filters must hold at once: group 12 with the search "creek" finds nothing, because Creek is
// in group 3.
it.each([
  [{}, "North Pivot, Creek, Plot north"],
  [{ groups: [3, 12] }, "North Pivot, Creek"],
  [{ groups: [12], search: "creek" }, ""],
  [{ commodities: [2] }, "Plot north"],
  [{ irrigation: ["irrigation_true"] }, "North Pivot"],
  [{ irrigation: ["irrigation_false"] }, "Creek, Plot north"],
  [{ irrigation: ["irrigation_false", "irrigation_true"] }, "North Pivot, Creek, Plot north"],
  [{ providers: ["CLIMATE", "JOHN_DEERE"] }, "Creek"],
  [{ search: "NORTH" }, "North Pivot, Plot north"],
])("with %o lists %s", (filters, names) => {
  const listed = filterFields([pivot, creek, plot], { ...noFilters, ...filters }, crops);
  expect(namesOf(listed)).toBe(names);
});

it("sorts names by their text or, where they are numbers, by their value", () => {
  // Words are compared as text even where they end in a number, so "Field 10" precedes "field 9",
  // as "1" comes before "9".
  const fields = ["field 9", "10", "Apple", " 9 ", "Field 10"].map((name) => createField(name));
  expect(namesOf(sortByName(fields))).toBe(" 9 , 10, Apple, Field 10, field 9");
});

it("sorts by rain, the last day's first, and turns each part round exactly", () => {
  // "b" is created before "a", so that only sorting by name can put the two dry fields in the
  // expected order.
  const [b, a, light, equal, heavy, old] = ["b", "a", "light", "equal", "heavy", "old"].map(
    (name) => createField(name),
  );
  const fields = [old, heavy, b, light, equal, a];
  const rain = (state: string, amount: number) => ({ state, amount }) as RecentRainfall;
  // The entries already run from least to most, recent before past, because `sortByRain` relies on
  // the order of the map and compares no amounts. The id 9999 belongs to no field and must be
  // skipped.
  const rainfall = new Map([
    [light.id, rain("recent", 0.1)],
    [equal.id, rain("recent", 0.1)],
    [heavy.id, rain("recent", 2)],
    [old.id, rain("past", 0.5)],
    [9999, rain("past", 1)],
  ]);
  expect(namesOf(sortByRain(fields, rainfall, "asc"))).toBe("a, b, light, equal, heavy, old");
  // "light" and "equal" swap places despite equal amounts, since each part is reversed as it
  // stands. The dry fields move to the end but stay in order of name.
  expect(namesOf(sortByRain(fields, rainfall, "desc"))).toBe("heavy, equal, light, old, a, b");
  // Nothing is known of the rain, as after an outage.
  expect(sortByRain(fields, null, "desc")).toEqual(fields);
});

it("puts the fields into their groups, those without one last", () => {
  const fields = [
    createField("b", { group: groups.Banana }),
    createField("Loner"),
    createField("C", { group: groups.apple }),
    createField("a", { group: groups.Banana }),
    createField("alone"),
  ];
  const summary = organizeIntoGroups(fields).map(
    ({ group, fields }) => `${group?.name}: ${namesOf(fields)}`,
  );
  // Case is ignored within the groups as well, or "Loner" would come before "alone". The last
  // entry has no group at all, which prints as "undefined".
  expect(summary).toEqual(["apple: C", "Banana: a, b", "undefined: alone, Loner"]);
});
