/*
 * Checks how the values of a form are merged with a record that somebody else has changed
 * meanwhile. Each test hands `layChanges` what the form last sent and how that was stored, then
 * the user's values and the current record, and compares the result. Nothing is requested or
 * stored.
 */
import { expect, it } from "vitest";
import { layChanges } from "./layChanges";

const base = {
  note: "",
  fields: [1, 2, 3],
  inputs: [
    { id: 7, rate: 1, unit: "qt" },
    { id: 8, rate: 2, unit: "lb" },
  ],
  place: { lat: 41, lng: -93 },
};
/**
 * A part that the user has just added has no id yet.
 */
type Values = Omit<typeof base, "inputs"> & {
  inputs: { id?: number; rate: number; unit: string }[];
};

// The chosen ids began as 1, 2, 3. The user took out 1 and added 4, the others took out 3 and
// added 5, so 2, 4, 5 remain. Input 8 goes because the others removed it and the user had not
// touched it.
it.each<[string, Partial<Values>, Partial<Values>, Partial<Values>]>([
  [
    "a value",
    { note: "Wet" },
    { place: { lat: 40, lng: -93 } },
    { note: "Wet", place: { lat: 40, lng: -93 } },
  ],
  ["the same value: the user's holds", { note: "Wet" }, { note: "Dry" }, { note: "Wet" }],
  ["chosen ids", { fields: [2, 3, 4] }, { fields: [1, 2, 5] }, { fields: [2, 4, 5] }],
  [
    "parts of one part, and new ones",
    {
      inputs: [
        { id: 7, rate: 5, unit: "qt" },
        { id: 8, rate: 2, unit: "lb" },
        { rate: 9, unit: "gal" },
      ],
    },
    {
      inputs: [
        { id: 7, rate: 1, unit: "pt" },
        { id: 10, rate: 3, unit: "oz" },
      ],
    },
    {
      inputs: [
        { id: 7, rate: 5, unit: "pt" },
        { rate: 9, unit: "gal" },
        { id: 10, rate: 3, unit: "oz" },
      ],
    },
  ],
])("lays the user's changes over the others' ones: %s", (_, mine, others, result) => {
  const held = { sent: base, stored: base };
  expect(layChanges<Values>(held, { ...base, ...mine }, { ...base, ...others })).toEqual({
    ...base,
    ...result,
  });
});

it("merges what there is one of for each crop", () => {
  const corn = { commodityId: 1, yieldPerAcre: "183" };
  const before = { productionHistory: [corn] };
  // The second entry names no crop, so it matches nothing and is kept as new.
  const mine = { productionHistory: [{ ...corn, yieldPerAcre: "186" }, { yieldPerAcre: "" }] };
  const current = { productionHistory: [corn, { commodityId: 2, yieldPerAcre: "55" }] };
  const held = { sent: before, stored: before };
  expect(layChanges<{ productionHistory: object[] }>(held, mine, current)).toEqual({
    productionHistory: [...mine.productionHistory, current.productionHistory[1]],
  });
});

it("keeps a figure with its unit, in the record and in its parts", () => {
  const load = { amount: 900, amount_unit: "bu", moisture: 15 };
  const before = { ...load, inputs: [{ id: 7, amount: 5, amountUnit: "PINT" }] };
  const mine = { ...before, amount: 950, inputs: [{ id: 7, amount: 6, amountUnit: "PINT" }] };
  const theirs = { amount: 50_400, amount_unit: "lb", moisture: 16 };
  const current = { ...theirs, inputs: [{ id: 7, amount: 0.625, amountUnit: "GALLON" }] };
  const held = { sent: before, stored: before };
  // The user changed only the amount, yet 950 keeps its "bu": with the others' "lb" it would be
  // another quantity.
  expect(layChanges(held, mine, current)).toEqual({ ...mine, moisture: 16 });
  expect(layChanges(held, { ...before, moisture: 14 }, current)).toEqual({
    ...current,
    moisture: 14,
  });
});

it("replaces new parts that an unheard save has stored already", () => {
  const sent = { inputs: [{ rate: 1 }] };
  const stored = { inputs: [{ id: 5, rate: 1 }] };
  expect(layChanges<{ inputs: object[] }>({ sent, stored }, sent, stored)).toEqual(stored);
  // Input 5 is in `stored` but not among the user's entries, so it counts as taken out, and the
  // entry without an id takes its place.
  const changed = { inputs: [{ rate: 2 }] };
  expect(layChanges<{ inputs: object[] }>({ sent, stored }, changed, stored)).toEqual(changed);
});
