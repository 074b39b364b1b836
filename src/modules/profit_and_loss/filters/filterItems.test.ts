/*
 * Checks which cards pass the filters and the search, and in which order they are sorted. Small
 * fakes stand for crops and overhead, with just the properties these functions read.
 */
import { expect, test } from "vitest";
import { getFilteredItems, getSearchResults, type Item, noFilters, sortItems } from "./filterItems";

/**
 * The length of the commodity's name serves as its id: "Corn" gets 4, which the filters below use,
 * and "alfalfa" 7.
 */
const crop = (name: string, commodity: string, fields: [id: number, group?: number][]) =>
  ({
    commodity: { id: commodity.length, name: commodity },
    fieldCrops: fields.map(([id, group]) => ({
      field: { id, group: group ? { id: group, name: `Group ${group}` } : null, name: `${id}` },
    })),
    name,
  }) as unknown as Item;
const overhead = (accountType: string, name: string) =>
  ({ accountType, accounts: [], name }) as unknown as Item;

const items = [
  crop("Late corn", "Corn", [[1, 7], [2]]),
  crop("Early corn", "Corn", [[3, 8]]),
  crop("Hay", "alfalfa", [[1, 7]]),
  overhead("REVENUE", "Other revenue"),
  overhead("EXPENSE", "Other expenses"),
];
const field = (id: number) => ({ group: null, id, name: `${id}` });
const namesOf = (some: readonly Item[]) => some.map(({ name }) => name).join(", ");

// Sorting compares case, so "Corn" precedes "alfalfa". Once overhead is chosen, crops need a
// chosen commodity too, so field 1 with "EXPENSE" leaves no crop.
test.each([
  [{}, "Early corn, Late corn, Hay, Other expenses, Other revenue"],
  [{ overhead: ["EXPENSE" as const] }, "Other expenses"],
  [{ commodities: [4] }, "Early corn, Late corn"],
  [{ commodities: [4], overhead: ["REVENUE" as const] }, "Early corn, Late corn, Other revenue"],
  [{ fields: [field(1)] }, "Late corn, Hay"],
  [{ fields: [field(1)], overhead: ["EXPENSE" as const] }, "Other expenses"],
  [{ commodities: [4], fields: [field(1)] }, "Late corn"],
  [{ fieldGroups: ["ungrouped" as const] }, "Late corn"],
  [{ fieldGroups: [8, 7] }, "Early corn, Late corn, Hay"],
])("the filters %o leave %s", (filters, names) => {
  expect(namesOf(sortItems(getFilteredItems(items, { ...noFilters, ...filters })))).toBe(names);
});

// "Alf" finds Hay by its commodity. The search isn't trimmed: "corn " finds nothing.
test.each([
  ["", 5],
  ["CORN", 2],
  ["Alf", 1],
  ["other ", 2],
  ["corn ", 0],
])("%j finds %i of the cards", (search, count) => {
  expect(getSearchResults(items, search)).toHaveLength(count);
});
