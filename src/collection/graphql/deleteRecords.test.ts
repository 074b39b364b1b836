/*
 * Checks that deletion copes with records that have gone already, and that a deleted record leaves
 * its list without being asked for again. Each test works on a farm opened afresh.
 */
import type { Farm } from "@test/farm";
import { openSignedInFarm } from "@test/openSignedInFarm";
import { watch } from "@test/watch";
import { waitFor } from "@testing-library/react";
import { beforeEach, expect, it } from "vitest";
import { deleteActivities } from "./activities";
import { deleteTractor, getAllEquipment, getTractorById } from "./equipment";

let farm: Farm;
beforeEach(async () => {
  farm = await openSignedInFarm();
});

it("deletes all of several records, though somebody else has deleted one of them", async () => {
  const ids = farm
    .records()
    .list("Activity")
    .slice(0, 3)
    .map(({ id }) => id);
  // The second of the three goes before the client asks, so the deletion names an id that the
  // server no longer has.
  farm.visit().remove("Activity", ids[1]!);
  await deleteActivities(ids);
  const left = farm.records().list("Activity");
  expect(left.filter(({ id }) => ids.includes(id))).toEqual([]);
});

it("takes a record from its list, and doesn't ask for it once more", async () => {
  const [tractor] = farm.records().list("Tractor");
  const page = watch({ query: getTractorById, variables: { id: tractor!.id } });
  const list = watch({ query: getAllEquipment });
  const isListed = () =>
    list.getCurrentResult().data?.allTractors?.some((one) => one?.id === tractor!.id);
  await waitFor(() => expect(isListed()).toBe(true));
  await waitFor(() => expect(page.getCurrentResult().data).toBeDefined());
  // Counted only after both queries have their data, so that what follows stems from the deletion.
  const before = farm.requests.length;
  await deleteTractor(tractor!.id);
  await waitFor(() => expect(isListed()).toBe(false));
  // A stray request could come late: without this pause the check below might pass before it was
  // sent.
  await new Promise((resolve) => setTimeout(resolve, 50));
  const asked = farm.requests.slice(before).map(({ operation }) => operation);
  expect(asked).not.toContain("getTractorById");
});
