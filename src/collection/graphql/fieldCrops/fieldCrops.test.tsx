/*
 * Checks the crop hooks against a farm that is opened anew for each test. Crops are stored through
 * the farm, hooks are rendered under the marketing client, and their results are awaited, since
 * the first render comes before the answer. The later tests change crops through the mutations and
 * then look at hooks or queries that had read them earlier, so they also prove that the cache lets
 * go of outdated lists.
 */
import { ApolloProvider } from "@apollo/client/react";
import { type Farm, openFarm } from "@test/farm";
import { act, renderHook, waitFor } from "@testing-library/react";
import { afterEach, beforeEach, expect, it } from "vitest";
import { marketingClient } from "@/collection/graphql/clients";
import { getAllNotes } from "@/collection/graphql/notes";
import { authentication } from "@/context/auth";
import {
  CROP_YEARS,
  useCropYears,
  useFieldCropMutations,
  useFieldCrops,
  useFieldCropsByField,
  useYearFieldCrops,
} from ".";

const thisYear = new Date().getFullYear();
let farm: Farm;
let fieldId: number;

beforeEach(async () => {
  farm = await openFarm();
  fieldId = farm.records().list("Field", { name: "Aunt Ida's" })[0].id;
  await farm.signIn();
  await authentication();
});

// The client is one module-wide object, so crops cached by one test would otherwise be found by
// the next.
afterEach(() => marketingClient.clearStore());

/**
 * Gives the live result holder: read its current anew after each wait, because a value taken
 * earlier stays that of an older render.
 */
const render = <Result,>(useHook: () => Result) =>
  renderHook(useHook, {
    wrapper: ({ children }) => <ApolloProvider client={marketingClient}>{children}</ApolloProvider>,
  }).result;

const plant = (name: string, cropYear: number) => {
  const [commodity] = farm.records().list("Commodity", { name });
  return farm.visit().create("Crop", { commodity: commodity.id, cropYear, field: fieldId });
};

it("finds the crops of a year by crop and by field", async () => {
  const crop = plant("Corn", 2015);
  const result = render(() => useYearFieldCrops(2015));
  await waitFor(() => expect(result.current.getCropById(crop.id)?.commodity.name).toBe("Corn"));
  // The id goes in as a string here and as a number elsewhere; the lookups take both.
  expect(result.current.getYearCropsForField(`${fieldId}`)).toEqual(result.current.crops);
  expect(result.current.getYearCropsForField(1)).toEqual([]);
  expect(result.current.getCropById(1)).toBeUndefined();
});

it("follows the field through the years, or looks at one", async () => {
  // Corn falls in 2015 and Soybeans in 2016, so the hook limited to 2016 must give crops[1] alone.
  const crops = ["Corn", "Soybeans"].map((name, index) => plant(name, 2015 + index));
  const all = render(() => useFieldCropsByField({ fieldId }));
  const one = render(() => useFieldCropsByField({ fieldId, year: 2016 }));
  await waitFor(() =>
    expect(all.current.fieldCrops.map(({ id }) => id)).toEqual(crops.map(({ id }) => id)),
  );
  await waitFor(() => expect(one.current.fieldCrops.map(({ id }) => id)).toEqual([crops[1].id]));
});

it("finds crops by their inventory node, commodity and field", async () => {
  // The year is counted back from today because useFieldCrops asks only for CROP_YEARS, which a
  // fixed year would leave in time.
  const { id, commodity } = plant("Lentils", thisYear - 3);
  const result = render(useFieldCrops);
  await waitFor(() => expect(result.current.getCropsForField(fieldId)).toHaveLength(1));
  const [crop] = result.current.getCropsForCommodity(Number(commodity));
  expect(crop.id).toBe(id);
  expect(result.current.getCropByInventoryNode(crop.inventoryNodeId)).toBe(crop);
  expect(result.current.getCropByInventoryNode(id)).toBeUndefined();
});

it("marks the years in which something grows", async () => {
  // Both ends count: in 2024 the list runs from 2026 down to 2004, which makes 23 years.
  expect([CROP_YEARS[0], CROP_YEARS.at(-1), CROP_YEARS.length]).toEqual([
    thisYear + 2,
    thisYear - 20,
    23,
  ]);
  plant("Corn", thisYear - 7);
  const result = render(() => useCropYears({ fieldId }));
  // Until the answer arrives all years are listed, but none is marked.
  expect(result.current.some(({ used }) => used)).toBe(false);
  await waitFor(() =>
    expect(result.current.filter(({ used }) => used)).toEqual([{ used: true, year: thisYear - 7 }]),
  );
});

it("shows a new crop wherever crops are listed, unless the server declines it", async () => {
  const [commodity] = farm.records().list("Commodity", { name: "Corn" });
  const input = { commodityId: commodity.id, cropYear: thisYear, fieldId };
  const crops = render(() => useYearFieldCrops(thisYear));
  const years = render(() => useCropYears({ fieldId }));
  // The list must be loaded before the crop is created, or its first fetch could already contain
  // the crop and prove nothing about the refresh.
  await waitFor(() => expect(crops.current.crops).not.toEqual([]));
  const { createFieldCrop } = render(useFieldCropMutations).current;

  // The returned function lifts the refusal, so the same input fails first and succeeds
  // afterwards.
  const accept = farm.refuse("createFieldCrop");
  await expect(createFieldCrop(input)).rejects.toThrow("declined");
  accept();
  await act(() => createFieldCrop(input));
  await waitFor(() => expect(crops.current.getYearCropsForField(fieldId)).toHaveLength(1));
  await waitFor(() => expect(years.current.find(({ used }) => used)?.year).toBe(thisYear));
});

it("leaves its notes to the field when it is deleted", async () => {
  const crop = plant("Corn", 2015);
  const note = { cropId: crop.id, date: "2015-06-01", fieldId, notes: "Wireworms", people: [] };
  const { id } = farm.visit().create("Note", note);
  const readNote = async () => {
    const { data } = await marketingClient.query({ query: getAllNotes });
    return data?.notes.find((one) => one.id === id);
  };
  // This first read also puts the note in the cache with its crop, which the deletion then has to
  // undo.
  expect(await readNote()).toMatchObject({ cropId: crop.id });
  await render(useFieldCropMutations).current.deleteFieldCrop(crop.id);
  expect(await readNote()).toMatchObject({ cropId: null, fieldId });
});
