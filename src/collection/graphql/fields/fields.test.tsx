/*
 * Tests the farm's fields through the hooks that change, list, count and group them. Most tests
 * first load the full list with `renderFields`, make a change and then watch whether the list and
 * other readers, such as crops, statistics or the single field, follow. They share one Apollo
 * client, so a change made in one rendered hook can show in another. Counting requests by name
 * shows whether an answer came from the store or was fetched again.
 */
import { ApolloProvider } from "@apollo/client/react";
import type { Farm } from "@test/farm";
import { openSignedInFarm } from "@test/openSignedInFarm";
import { act, renderHook, waitFor } from "@testing-library/react";
import { Suspense } from "react";
import { beforeEach, describe, expect, it } from "vitest";
import { marketingClient } from "@/collection/graphql/clients";
import { useYearFieldCrops } from "@/collection/graphql/fieldCrops";
import { historicalRainfall } from "@/collection/graphql/weather";
import {
  GET_FIELD,
  useBasicField,
  useFieldData,
  useFieldMutations,
  useFieldStats,
  useGroupedFields,
} from ".";

let farm: Farm;

beforeEach(async () => {
  farm = await openSignedInFarm();
});

const render = <Result,>(useHook: () => Result) =>
  renderHook(useHook, {
    // A hook that suspends needs a boundary above it to wait at, and the provider hands it the
    // client that the tests also query directly.
    wrapper: ({ children }) => (
      <ApolloProvider client={marketingClient}>
        <Suspense>{children}</Suspense>
      </ApolloProvider>
    ),
  }).result;

const renderFields = async () => {
  const result = render(() => useFieldData());
  await waitFor(() => expect(result.current.fields).toBeDefined());
  // Looks into `result.current` at each call, so it finds a field as it is by then, not as it was
  // first drawn.
  const find = (name: string) => result.current.fields?.find((field) => field.name === name);
  return { result, find };
};

const countRequests = (name: string) =>
  farm.requests.filter(({ operation }) => operation === name).length;

describe("the changes to fields", () => {
  // Renders the mutations apart from the list, so a change can reach the list only through what
  // both share.
  const change = () => render(useFieldMutations).current;

  it("show a new field wherever fields are listed or counted", async () => {
    const { result, find } = await renderFields();
    const stats = render(useFieldStats);
    const geometry = find("Willow Bend")?.geometry;
    // The two counts have to agree before the field is created; only then does their agreement
    // afterwards tell something about the new one.
    await waitFor(() => expect(stats.current?.totalFields).toBe(result.current.totalFieldCount));

    const created = await change().createField({ name: "Back Forty", geometry });
    await waitFor(() => expect(find("Back Forty")?.id).toBe(created.id));
    await waitFor(() => expect(stats.current.totalFields).toBe(result.current.totalFieldCount));
    await waitFor(() => expect(historicalRainfall()?.has(created.id)).toBe(true));
  });

  it("show an update at once and keep what wasn't sent, until the server has answered", async () => {
    const { find } = await renderFields();
    const { id } = find("Willow Bend")!;
    const fieldId = { variables: { fieldId: id } };
    // Puts the single field into the store, so there is a second, fuller answer that the update
    // has to reach.
    await marketingClient.query({ query: GET_FIELD, ...fieldId });
    // The second argument makes Apollo include optimistic data. Without it the update wouldn't
    // show while the server's answer is held.
    const readDetail = () =>
      marketingClient.readQuery({ query: GET_FIELD, ...fieldId }, true)?.field;
    const before = readDetail();

    const answer = farm.hold("updateField");
    const update = change().saveField({ id, name: "Willow Turn", isIrrigated: true });
    await waitFor(() => expect(find("Willow Turn")).toMatchObject({ id, isIrrigated: true }));
    // Still before the answer: the two sent values are new, and everything else must be as it was.
    expect(readDetail()).toEqual({ ...before, name: "Willow Turn", isIrrigated: true });
    answer();
    await update;
    expect(readDetail()).toEqual({ ...before, name: "Willow Turn", isIrrigated: true });
    // The one request is the first reading, so the list took the change without being fetched
    // again.
    expect(countRequests("getBasicFieldsData")).toBe(1);
  });

  it("give a crop on the whole field its new shape too", async () => {
    const { find } = await renderFields();
    const { id, geometry } = find("Willow Bend")!;
    const crops = render(() => useYearFieldCrops());
    const findCrop = () => crops.current.getYearCropsForField(id)[0];
    // The crop has the very shape of its field at first, which is what marks it as covering the
    // whole.
    await waitFor(() => expect(findCrop()?.geometry).toEqual(geometry));

    const { geometry: land } = find("The Half")!;
    await change().updateField({ id, geometry: land });
    await waitFor(() => expect(findCrop()?.geometry).toEqual(land));
  });

  it.each(["fail", "refuse"] as const)("take it back when it fails: %s", async (outcome) => {
    const { find } = await renderFields();
    const { id } = find("Willow Bend")!;
    farm[outcome]("updateField");
    await expect(change().updateField({ id, name: "Willow Turn" })).rejects.toThrow();
    // The old name can only be found again once the early update has been undone.
    await waitFor(() => expect(find("Willow Bend")?.id).toBe(id));
  });

  it("take deleted fields out of every list in one request", async () => {
    const { result, find } = await renderFields();
    const crops = render(() => useYearFieldCrops());
    await waitFor(() => expect(crops.current.crops).not.toEqual([]));
    // The ids are looked up beforehand, since `find` no longer sees the fields once they are gone.
    const ids = ["Willow Bend", "The Half"].map((name) => find(name)!.id);
    const count = result.current.totalFieldCount;

    const { bulkDeleteFields } = change();
    await act(() => bulkDeleteFields(ids));
    expect(result.current.totalFieldCount).toBe(count - 2);
    expect(countRequests("DeleteFields")).toBe(1);
    await waitFor(() => expect(crops.current.getYearCropsForField(ids[0])).toEqual([]));
    // Crops of other fields must survive, so an emptied list wouldn't pass.
    expect(crops.current.crops).not.toEqual([]);
  });

  it("leave the lists alone when the server declines", async () => {
    const { result, find } = await renderFields();
    const count = result.current.totalFieldCount;
    farm.refuse("DeleteFields");
    farm.refuse("createField");
    await expect(change().deleteField(find("The Half")!.id)).rejects.toThrow("declined");
    // Without an id `saveField` creates a field, so it meets the refusal of `createField`.
    await expect(change().saveField({ name: "Back Forty" })).rejects.toThrow("declined");
    expect(result.current.totalFieldCount).toBe(count);
    expect(countRequests("getBasicFieldsData")).toBe(1);
  });
});

describe("the farm's fields", () => {
  it("answer one field without asking again", async () => {
    const { find } = await renderFields();
    const { id } = find("Home Quarter")!;
    const field = render(() => useBasicField({ fieldId: id }));
    // Read without waiting: the field must be there at the first drawing, taken from the list
    // already loaded.
    expect(field.current).toMatchObject({ id, name: "Home Quarter", loading: false });
    expect(countRequests("getBasicField")).toBe(0);
  });

  it("go with their group when that is wanted", async () => {
    const { result, find } = await renderFields();
    const { group } = find("Nelson East")!;
    // The second argument takes the group's fields along; the next test leaves it out, and the
    // field stays with a null group.
    await act(() => result.current.executeGroupDelete(group!.id, true));
    await waitFor(() => expect(find("Nelson East")).toBeUndefined());
    expect(farm.records().get("FieldGroup", group!.id)).toBeUndefined();
  });

  it("stay without their group otherwise", async () => {
    const { result, find } = await renderFields();
    await act(() => result.current.executeGroupDelete(find("Nelson East")!.group!.id));
    await waitFor(() => expect(find("Nelson East")?.group).toBeNull());
  });

  it("are told apart by the names of their groups", async () => {
    const { find } = await renderFields();
    const [one, two, three] = ["Nelson East", "South Pivot", "Town Line"].map(
      (name) => find(name)!,
    );
    const list = [
      { ...one, group: { id: 1, name: "b" } },
      two,
      { ...three, group: { id: 2, name: "A" } },
    ];
    const { current } = render(() => useGroupedFields(list));
    // Capitals come before small letters here. Without regard to case, "b" would stand before
    // "Ungrouped".
    expect(current.groups).toEqual(["A", "Ungrouped", "b"]);
    expect(current.groupedFields.b).toEqual([list[0]]);
  });

  it("add up to whole acres, half an acre to the next", async () => {
    const records = farm.records();
    // The farm's own fields go first, so the totals come from the three plots alone.
    for (const { id } of records.list("Field")) records.remove("Field", id);
    // Added in this order as floating-point numbers, these give 4.499999999999999, which plain
    // rounding would turn into 4. Rounding each plot by itself would give 4 as well, yet 5 is
    // expected.
    for (const acreage of [0.1, 4.1, 0.3]) records.create("Field", { acreage, name: "Plot" });
    const { result } = await renderFields();
    expect(result.current).toMatchObject({ totalAcreage: 5, totalFieldCount: 3 });
  });

  it("are unknown, not none, when they can't be read", async () => {
    farm.fail("getBasicFieldsData");
    const result = render(() => useFieldData());
    await waitFor(() => expect(result.current.loading).toBe(false));
    // Undefined lets a caller tell a failed reading from a farm without fields, while the acreage
    // falls back to 0.
    expect(result.current).toMatchObject({ fields: undefined, totalAcreage: 0 });
  });
});
