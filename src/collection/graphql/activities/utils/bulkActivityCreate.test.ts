/*
 * Checks what bulkActivityCreate sends for each crop, how the cached lists follow and how failures
 * are told by position. Each test gets from openWork a signed-in farm, an activity with one
 * product and up to three crops of this year, then steers the farm's answers by making requests
 * fail, be refused or lose their answer. Only the last test passes its own map of open activities,
 * because a retry depends on sharing it between calls.
 */
import { openSignedInFarm } from "@test/openSignedInFarm";
import { expect, it } from "vitest";
import { marketingClient } from "@/collection/graphql/clients";
import { ajax } from "@/lib/ajax";
import { GET_MINIMAL_ACTIVITY_LIST } from "../queries/getMinimalActivityList";
import { bulkActivityCreate, type OpenActivities } from "./bulkActivityCreate";

const openWork = async () => {
  const farm = await openSignedInFarm();
  const records = farm.records();
  const crops = records.list("Crop", { cropYear: new Date().getFullYear() }).slice(0, 3);
  const activity = {
    date: "2020-05-04",
    inputs: [
      {
        id: 25584,
        amount: 12,
        amountRate: "PER_ACRE" as const,
        amountUnit: "POUND" as const,
        area: 10,
        areaUnit: "ACRE" as const,
        product: records.list("FertilizerProduct", { name: "Urea" })[0].id,
      },
    ],
    notes: "Windy",
    status: "DONE" as const,
  };
  return {
    farm,
    activity,
    crops,
    // Pairs acreages with crops by position: onCrops(0.2, 16.2) gives the first crop 0.2 and the
    // second 16.2. There must be no more acreages than crops, so three at most.
    onCrops: (...acres: number[]) =>
      acres.map((acreage, index) => ({ acreage, crop: crops[index].id })),
    stored: () => records.list("Activity", { notes: "Windy" }),
  };
};

it("keeps the area of a product only where one crop is worked", async () => {
  const { activity, farm, onCrops, crops } = await openWork();
  await bulkActivityCreate(activity, onCrops(0.2, 16.2));
  await bulkActivityCreate(activity, onCrops(5));
  // The empty array drops requests of other operations, which leaves the activity sent by each
  // creation.
  const sent = farm.requests.flatMap(({ body, operation }) =>
    operation === "createActivity" ? [Object(body).variables.activity] : [],
  );
  const { id, ...input } = activity.inputs[0];
  // With two crops, the 10 acres can't be said of either, so area and unit are both null; the
  // single crop of the second call keeps them.
  const everywhere = { ...input, area: null, areaUnit: null };
  expect(sent).toEqual([
    { ...activity, acreage: 0.2, crop: crops[0].id, inputs: [everywhere] },
    { ...activity, acreage: 16.2, crop: crops[1].id, inputs: [everywhere] },
    { ...activity, acreage: 5, crop: crops[0].id, inputs: [input] },
  ]);
  // The id is left out of what is sent, but the caller's own input must still have it.
  expect(activity.inputs[0].id).toBe(id);
});

it("lists an activity in its year, also when that can't be read anew", async () => {
  const { activity, farm, onCrops } = await openWork();
  const [year, next] = [0, 1].map((more) => ({
    query: GET_MINIMAL_ACTIVITY_LIST,
    variables: { cropYear: new Date().getFullYear() + more },
  }));
  await marketingClient.query(year);
  await marketingClient.query(next);
  // Fails only once both lists are cached, so reading them again can't be what brings the new
  // activity in.
  farm.fail("getMinimalActivityList");
  const { activities } = await bulkActivityCreate(activity, onCrops(1));
  const isListed = (list: typeof year) =>
    marketingClient.readQuery(list)?.activities?.some(({ id }) => id === activities[0]?.id);
  // The activity is dated 2020 but its crop is of the current year, and the crop's year decides
  // the list.
  expect([year, next].map(isListed)).toEqual([true, false]);
});

it("tells by position which crop's activity was refused, and stores the others", async () => {
  const { activity, crops, farm, onCrops, stored } = await openWork();
  // The second crop's id is still sent, so position 1 gets an error while 0 and 2 get their
  // activities.
  farm.records().remove("Crop", crops[1].id);
  const { activities, errors } = await bulkActivityCreate(activity, onCrops(1, 2, 3));
  expect(activities.map((one) => one?.acreage)).toEqual([1, undefined, 3]);
  expect(errors).toEqual([undefined, expect.any(String), undefined]);
  expect(stored()).toHaveLength(2);
});

it("stores an activity once when its answer is lost, with what the next try says", async () => {
  const { activity, farm, onCrops, stored } = await openWork();
  const relent = farm.loseAnswer("createActivity");
  // An entry leaves the map only when its save succeeds, so the next call finds the same saving by
  // the crop's id instead of opening a new one.
  const open: OpenActivities = new Map();
  const first = await bulkActivityCreate(activity, onCrops(1, 2), open);
  expect(first.activities).toEqual([undefined, undefined]);

  relent();
  // The form also lets the user add what it lacks.
  const note = { date: "2020-05-04", notes: "Wet" };
  await ajax({ url: "/api/notes", type: "POST", contentType: "application/json", data: note });
  const changed = { ...activity, date: "2020-05-05" };
  // Refusing updates alone is enough to fail both crops, which shows that the second try changes
  // what the first one stored rather than creating it again.
  const endRefusal = farm.refuse("updateActivity");
  const second = await bulkActivityCreate(changed, onCrops(1, 2), open);
  expect(second.activities).toEqual([undefined, undefined]);

  endRefusal();
  const third = await bulkActivityCreate(changed, onCrops(1, 2), open);
  expect(third.activities.map((one) => one?.date)).toEqual(["2020-05-05", "2020-05-05"]);
  // After three tries there are still two activities, one for each crop, with the later date.
  expect(stored().map(({ acreage, date }) => [acreage, date])).toEqual([
    [1, "2020-05-05"],
    [2, "2020-05-05"],
  ]);
});
