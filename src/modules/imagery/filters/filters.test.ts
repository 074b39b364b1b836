/*
 * Checks the option lists, the filtering and the sorting of imagery as plain functions, with no
 * screen drawn. The first two tests feed small crop and field lists to the option builders. The
 * "pictures" block shares one set of four layers between its two tables, so changing a layer
 * shifts the expected names in both. Names are compared in order, which means that the filter
 * cases also prove that filtering keeps the given order.
 */
import { describe, expect, it } from "vitest";
import { getCommodityOptions } from "./getCommodityOptions";
import { getFilteredLayers } from "./getFilteredLayers";
import { getGroupOptions } from "./getGroupOptions";
import { getSortedLayers } from "./getSortedLayers";
import { noFilters } from "./ImageryFilters";

/**
 * Gives Alpha the id 1 and beta the id 2. The small "b" matters: the option label must become
 * "Beta", while the sorted heading keeps "beta".
 */
const [alpha, beta] = ["Alpha", "beta"].map((name, index) => ({ id: index + 1, name }));

const take = (
  id: number,
  name: string,
  values: { group?: typeof alpha; isIrrigated?: boolean; clouds?: number; date?: string } = {},
) => {
  // What a case leaves out becomes null, except clouds, which stays undefined.
  const { clouds, date = null, group = null, isIrrigated = null } = values;
  return { date, details: { clouds }, field: { id, name, group, isIrrigated } };
};

const namesOf = (layers: readonly { field: { name: string } }[]) =>
  layers.map(({ field }) => field.name).join(", ");

it("offers each commodity with the fields whose latest crop it is", () => {
  // The id is the length of the name, so two crops in this test need names of different length, or
  // they would merge into one option.
  const grow = (cropYear: number, name: string, ...fields: number[]) =>
    fields.map((id) => ({ commodity: { id: name.length, name }, cropYear, field: { id } }));
  // Field 4 moved from Banana to Corn, so Banana must vanish. Field 5 has nothing after 2018 and
  // still counts for Corn. Field 3 grew two crops in 2019 and counts for both.
  const crops = [
    ...grow(2018, "Banana", 4),
    ...grow(2018, "Corn", 5),
    ...grow(2019, "Soybeans", 1, 2, 3),
    ...grow(2019, "Beans", 3),
    ...grow(2019, "Corn", 4),
  ];
  const options = getCommodityOptions(crops).map(({ label, fields }) => [label, fields]);
  expect(options).toEqual([
    ["Beans", [3]],
    ["Corn", [4, 5]],
    ["Soybeans", [1, 2, 3]],
  ]);
});

it("offers each group once, and one for the fields without", () => {
  const fields = [{ group: beta }, { group: null }, { group: alpha }, { group: beta }];
  expect(getGroupOptions(fields)).toEqual([
    { label: "Alpha", value: 1 },
    { label: "Beta", value: 2 },
    { label: "Ungrouped", value: -1 },
  ]);
});

describe("pictures", () => {
  // Dale's group shares the name "beta" with Zed's but has the id 3. Filtering by group 2
  // therefore leaves Dale out, while sorting by group puts both under one heading. Dale also lacks
  // a date and a cloud figure, and must come last in both of those orders.
  const layers = [
    take(1, "Zed", { group: beta, isIrrigated: true, clouds: 5, date: "2024-06-02" }),
    take(2, "apple", { group: alpha, isIrrigated: false, clouds: 5, date: "2024-06-02" }),
    take(3, "Creek", { clouds: 0, date: "2024-06-09" }),
    take(4, "Dale", { group: { id: 3, name: "beta" } }),
  ];
  const corn = { id: 7, label: "Corn", value: 7, fields: [1, 3] };
  const oats = { id: 8, label: "Oats", value: 8, fields: [4] };

  it.each([
    [{}, "Zed, apple, Creek, Dale"],
    [{ commodities: [corn] }, "Zed, Creek"],
    [{ commodities: [corn, oats] }, "Zed, Creek, Dale"],
    [{ groups: [-1, 1] }, "apple, Creek"],
    [{ groups: [2], commodities: [oats] }, ""],
    [{ irrigation: ["irrigation_true"] }, "Zed"],
    [{ irrigation: ["irrigation_false"] }, "apple, Creek, Dale"],
    [{ irrigation: ["irrigation_true", "irrigation_false"] }, "Zed, apple, Creek, Dale"],
  ])("are narrowed by %o", (filters, names) => {
    // Each case names only the filters it sets; the rest come from noFilters. Groups [2] with oats
    // leaves nothing, since Zed passes only the first and Dale only the second.
    expect(namesOf(getFilteredLayers(layers, { ...noFilters, ...filters }))).toBe(names);
  });

  it.each([
    ["fieldName", ["apple", "Creek", "Dale", "Zed"]],
    ["cloud", ["Creek", "apple", "Zed", "Dale"]],
    ["date", ["Creek", "apple", "Zed", "Dale"]],
    ["group", ["Alpha: apple", "beta: Dale, Zed", "Ungrouped: Creek"]],
  ])("are ordered by %s", (sortCriteria, expected) => {
    // Only the group order returns entries with "layers"; they are flattened to text so that one
    // table can hold both shapes.
    const sorted = getSortedLayers(layers, sortCriteria).map((each) =>
      "layers" in each ? `${each.group}: ${namesOf(each.layers)}` : each.field.name,
    );
    expect(sorted).toEqual(expected);
  });
});
