/*
 * Tests the queries, mutations, hooks and connectors for activities against a test farm. The first
 * group calls the client directly, the second renders connected components. The farm's records
 * show what the server holds, and its list of requests shows what was sent. Counting those
 * requests tells an answer from the cache apart from one that was fetched.
 */
import type { Farm } from "@test/farm";
import { openSignedInFarm } from "@test/openSignedInFarm";
import { render, screen, waitFor } from "@testing-library/react";
import userEvent from "@testing-library/user-event";
import { beforeEach, describe, expect, it, vi } from "vitest";
import { marketingClient } from "@/collection/graphql/clients";
import { getProductFromCache } from "@/collection/graphql/products";
import { authentication } from "@/context/auth";
import {
  createActivity,
  GET_ACTIVITY,
  GET_ACTIVITY_RECORDING,
  GET_MINIMAL_ACTIVITY_LIST,
  getFieldCropsAndActivities,
  UPDATE_ACTIVITY_STATUSES,
  updateActivity,
  useActivityBulkDelete,
  useActivityDelete,
  useBulkActivityStatusUpdate,
  withActivityList,
  withActivityTypeArchive,
  withActivityTypeCreate,
  withActivityTypes,
  withWorkOrderNotification,
} from ".";

let farm: Farm;

// Each test gets a farm of its own, since tests change records and expect exact numbers of
// requests.
beforeEach(async () => {
  farm = await openSignedInFarm();
});

/** All of its work is done by now, whatever the day. */
const cropYear = new Date().getFullYear() - 1;
/**
 * One entry for each request of that operation, in the order sent, so the length is the number of
 * fetches. Object() turns a missing body into an empty object, whose variables are undefined.
 */
const variablesOf = (operation: string) =>
  farm.requests
    .filter((request) => request.operation === operation)
    .map(({ body }) => Object(body).variables);

/**
 * Asks without a fetch policy of its own, so a list that the cache holds is not fetched again.
 * Missing data becomes an empty list here; a test that cares about the difference must query for
 * itself.
 */
const readList = async (year = cropYear) => {
  const { data } = await marketingClient.query({
    query: GET_MINIMAL_ACTIVITY_LIST,
    variables: { cropYear: year },
  });
  return data?.activities ?? [];
};

const readDetail = async (id: number) => {
  const { data } = await marketingClient.query({ query: GET_ACTIVITY, variables: { id } });
  return data?.activity;
};

describe("activities", () => {
  it("are read whole, and found in the cache from then on", async () => {
    const [{ id }] = farm.records().list("Activity", { isAAR: true });
    const activity = await readDetail(id);
    expect(activity).toMatchObject({
      isDone: true,
      people: [{ name: "Carl Halvorsen" }, { name: "Ruth Halvorsen" }],
      statusText: "Done",
      type: { category: "PLANTING", name: "Planting" },
    });
    expect(activity?.inputs[0].product).toMatchObject({
      shortDescription: expect.stringContaining("Seed"),
    });
    await readDetail(id);
    // The second read added no request, so it came from the cache.
    expect(variablesOf("getActivityById")).toHaveLength(1);

    const { data } = await marketingClient.query({
      query: GET_ACTIVITY_RECORDING,
      variables: { id: activity?.recordings[0].id ?? 0 },
    });
    expect(data?.recording?.frames.length).toBeGreaterThan(100);
  });

  it("cost what their inputs and their work cost", async () => {
    const records = farm.records();
    const [crop] = records.list("Crop", { cropYear });
    const [type] = records.list("ActivityType", { name: "Spraying" });
    const [product] = records.list("ChemicalProduct", { name: "Paraquat 3SL" });
    // Sets the price for the whole test: 2 gallons are 256 fluid ounces, so at 100 in total an
    // ounce costs 0.390625.
    records.create("ProductPurchase", {
      amountTotal: 2,
      amountUnit: "GALLON",
      cost: 100,
      costRate: "TOTAL",
      cropYear,
      date: `${cropYear}-01-02`,
      product: product.id,
      vendor: { name: "" },
    });
    // The three inputs share this amount and differ in what it is multiplied by: the 40 acres of
    // the activity, an area of 10 acres of their own, or nothing.
    const input = { amount: 32, amountUnit: "FLUID_OUNCE", product: product.id } as const;
    const { data } = await marketingClient.mutate({
      mutation: createActivity,
      variables: {
        activity: {
          acreage: 40,
          crop: crop.id,
          date: `${cropYear}-05-01`,
          inputs: [
            { ...input, amountRate: "PER_ACRE" },
            { ...input, amountRate: "PER_ACRE", area: 10, areaUnit: "ACRE" },
            { ...input, amountRate: "TOTAL" },
          ],
          status: "DONE",
          type: type.id,
        },
      },
    });
    // 32 ounces on 40 acres are 1280 ounces, or 500.00; on 10 acres they are 320, or 125.00; once
    // they are 12.50.
    const activity = await readDetail(data?.createActivity?.activity?.id ?? 0);
    // A quart costs 12.50, the work 9.25 an acre.
    expect(activity?.inputs.map(({ inputCostTotal }) => inputCostTotal)).toEqual([
      "500.00",
      "125.00",
      "12.50",
    ]);
    // The input's own area replaces the acreage of the activity. The cost per unit is that of an
    // ounce, rounded from 0.390625.
    expect(activity?.inputs[1]).toMatchObject({
      acreage: 10,
      inputCostPerAcre: "12.50",
      inputCostPerUnit: "0.39",
    });
    // The inputs add up to 637.50 and the work to 40 times 9.25, or 370.00. Together that is
    // 1007.50, and a fortieth of it is 25.1875, rounded to 25.19.
    expect(activity).toMatchObject({
      inputCostTotal: "637.50",
      operationalCostPerAcre: "9.25",
      totalCostPerAcre: "25.19",
      totalCostTotal: "1007.50",
    });
  });

  it("change their status wherever they are shown", async () => {
    // The year after cropYear is the current one, where planned work can still be found.
    const readLatest = () => readList(cropYear + 1);
    const planned = (await readLatest()).filter(({ status }) => status === "PLANNED").slice(0, 2);
    const activityIds = planned.map(({ id }) => id);
    await marketingClient.mutate({
      mutation: UPDATE_ACTIVITY_STATUSES,
      variables: { activityIds, status: "DONE" },
    });
    const after = (await readLatest()).filter(({ id }) => activityIds.includes(id));
    expect(after.map(({ status }) => status)).toEqual(["DONE", "DONE"]);
    // The list was fetched once, before the mutation, so the new status reached it within the
    // cache.
    expect(variablesOf("getMinimalActivityList")).toHaveLength(1);
  });

  it("leave the list of their year when they are deleted, and tell it of an edit", async () => {
    // The first two are taken by position; later checks count on the order staying as it is.
    const [deleted, edited, ...others] = await readList();
    // The hook is called outside a component, which works only as long as it uses no React hooks
    // itself.
    await useActivityDelete()(deleted!.id);
    const activity = { date: `${cropYear}-06-07`, id: edited!.id };
    await marketingClient.mutate({ mutation: updateActivity, variables: { activity } });
    const after = await readList();
    expect(after).toHaveLength(others.length + 1);
    // With the first activity gone, the edited one moves up to the front.
    expect(after[0]).toMatchObject(activity);
    expect(variablesOf("getMinimalActivityList")).toHaveLength(1);
  });

  // Plays out a race: the server reads the list, two changes are made, and only then does the old
  // answer arrive. It must not undo them in the cache.
  it("stay changed when a list arrives that was read before", async () => {
    const [marked, deleted, ...others] = await readList();
    let letArrive = () => {};
    const arrival = new Promise<void>((resolve) => {
      letArrive = resolve;
    });
    const { fetch } = globalThis;
    const hasRead = vi.fn();
    // Holds back one request only; the changes made further down go through as usual.
    vi.spyOn(globalThis, "fetch").mockImplementationOnce(async (...request) => {
      const answer = await fetch(...request);
      hasRead();
      await arrival;
      return answer;
    });
    // The list is in the cache already, so "network-only" is needed to send a request at all.
    const underWay = marketingClient.query({
      fetchPolicy: "network-only",
      query: GET_MINIMAL_ACTIVITY_LIST,
      variables: { cropYear },
    });
    // The changes must wait until the server has answered. Made earlier, they would be part of the
    // answer, and the test would prove nothing.
    await vi.waitFor(() => expect(hasRead).toHaveBeenCalled());
    await useBulkActivityStatusUpdate()([marked!.id], "CANCELLED");
    await useActivityBulkDelete()([deleted!.id]);
    letArrive();
    await underWay;
    // The late answer still had the deleted activity and the former status, yet neither may show.
    const after = await readList();
    expect(after).toHaveLength(others.length + 1);
    expect(after[0]).toMatchObject({ id: marked!.id, status: "CANCELLED" });
  });

  it("of a list leave their products where the form for work looks for them", async () => {
    const list = await readList();
    // Takes the first product found in the inputs of any activity; it was never asked for on its
    // own.
    const [{ product }] = list.flatMap(({ inputs }) => inputs);
    expect(getProductFromCache(product.id)).toMatchObject({
      name: product.name,
      shortDescription: expect.any(String),
    });
  });

  it("that the server declines to change stay as they are", async () => {
    const [{ id, date }] = await readList();
    // From here the farm turns the mutation down, so the date must read as it did in the list.
    farm.refuse("updateActivity");
    const activity = { date: "1999-01-01", id };
    await expect(
      marketingClient.mutate({ mutation: updateActivity, variables: { activity } }),
    ).rejects.toThrow("declined");
    expect((await readDetail(id))?.date).toBe(date);
  });

  it("tell when a field was planted", async () => {
    const records = farm.records();
    const [type] = records.list("ActivityType", { category: "PLANTING" });
    const crops = records.list("Crop", { cropYear }).map(({ id }) => id);
    // An array as a condition matches any of its ids, here the crops of that year.
    const [planting] = records.list<{ crop: number; date: string; field: number }>("Activity", {
      crop: crops,
      type: type.id,
    });
    const { data } = await marketingClient.query({
      query: getFieldCropsAndActivities,
      variables: { cropYear, fieldId: planting.field },
    });
    // The array must match in length too, so the field has exactly one planting that year.
    expect(data?.plantingActivities).toMatchObject([
      { crop: { id: planting.crop }, date: planting.date },
    ]);
  });

  it("are left out for those who may not read them", async () => {
    // What was read for the former user must go first, or the cache could answer for the new one.
    await marketingClient.clearStore();
    await farm.signIn("marketing_advisor");
    await authentication();
    const { data } = await marketingClient.query({
      query: GET_MINIMAL_ACTIVITY_LIST,
      variables: { cropYear },
    });
    // The field is absent, not an empty list. readList would hide that, so the client is asked
    // directly.
    expect(data).toEqual({});
  });
});

describe("a connected component", () => {
  it("gets the work of its field, narrowed by what is set", async () => {
    const [field] = farm.records().list("Field", { name: "Willow Bend" });
    const List = withActivityList<{ cropYear: number; fieldId: number }>(({ data }) => (
      <p>
        {data.activities?.every((activity) => activity.field.name === "Willow Bend") && "All here"}
      </p>
    ));
    // A year of 0 counts as not set: the request below carries the field alone.
    render(<List cropYear={0} fieldId={field.id} />);
    await screen.findByText("All here");
    expect(variablesOf("getActivityList")).toEqual([{ fields: [field.id] }]);
  });

  it("changes the kinds of work, and every list of them follows", async () => {
    const Types = withActivityTypes(({ data }) => (
      <ul>
        {data.activityTypes?.map(({ id, isArchived, name }) => (
          <li key={id}>{`${name}${isArchived ? ", archived" : ""}`}</li>
        ))}
      </ul>
    ));
    const Archive = withActivityTypeArchive<{ id: number }>(({ archiveActivityType, id }) => (
      <button type="button" onClick={() => archiveActivityType(id)}>
        Archive
      </button>
    ));
    const Create = withActivityTypeCreate(({ createActivityType }) => (
      <button
        type="button"
        onClick={() =>
          createActivityType({ category: "OTHER", name: "Fencing", operationalCost: "12.5" })
        }
      >
        Create
      </button>
    ));
    const [scouting] = farm.records().list("ActivityType", { name: "Scouting" });
    // The three are siblings that share no props, so the list can't learn of a change from its
    // neighbours.
    render(
      <>
        <Types />
        <Archive id={scouting.id} />
        <Create />
      </>,
    );
    await screen.findByText("Scouting");
    await userEvent.click(screen.getByRole("button", { name: "Archive" }));
    await screen.findByText("Scouting, archived");
    await userEvent.click(screen.getByRole("button", { name: "Create" }));
    await screen.findByText("Fencing");
    // The cost was given as the text "12.5" and is stored as a number.
    expect(farm.records().list("ActivityType", { name: "Fencing" })).toMatchObject([
      { operationalCost: 12.5 },
    ]);
  });

  it("tells people of their work", async () => {
    const [{ id }] = farm.records().list("Person", { firstName: "Ana" });
    const Notify = withWorkOrderNotification(({ sendWorkOrderNotification }) => (
      <button
        type="button"
        onClick={() => sendWorkOrderNotification({ message: "Before noon", users: [id] })}
      >
        Notify
      </button>
    ));
    render(<Notify />);
    await userEvent.click(screen.getByRole("button", { name: "Notify" }));
    // The click doesn't wait for the request, so the record may come a little later.
    await waitFor(() =>
      expect(
        farm.records().list("UserNotification", { body: "Before noon", user: id }),
      ).toHaveLength(1),
    );
  });
});
