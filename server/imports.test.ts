/*
 * Leaves two imports waiting in a farm's store, then opens a server on that store and waits until
 * the outcome of both has arrived as alerts.
 */
import { expect, it, vi } from "vitest";
import { openFarm } from "../test/farm.ts";
import { openFarmServer } from "./farm.ts";

it("are carried out after a restart, and tell of a failure", async () => {
  vi.spyOn(console, "error").mockImplementation(() => {});
  const farm = await openFarm();
  const listAlerts = () =>
    farm
      .records()
      .list("UserNotification", { user: farm.visit().person.id })
      .map(({ title }) => title);
  // Nobody has sent a request since, so the first server knows nothing of them.
  const period = { first: "2024-01-01", last: "2024-12-31" };
  farm.visit("manager").startImport("work", "a year", { ...period, integration: "myjohndeere" });
  farm.visit().startImport("boundaries", "a lost file", { handle: "lost" });
  // Whoever asked for the "work" import is gone by then, so `findListener` has to fall back to an
  // enabled admin.
  farm.visit().remove("Person", farm.visit("manager").person.id);
  const before = listAlerts().length;
  // A crash has cut one off in the middle.
  farm.store.run("update imports set taken = ?, tries = 1 where kind = 'work'", Date.now() + 1e6);

  // The row is marked as taken until 1,000 seconds from now; `openImports` resets such marks to 0,
  // or it would have to wait.
  await openFarmServer({ store: farm.store });
  await expect.poll(() => listAlerts().length).toBe(before + 2);
  expect(listAlerts().slice(before).sort()).toEqual([
    "Your import failed",
    "Your import from John Deere Operations Center is complete",
  ]);
  // Success and failure both delete their row.
  expect(farm.store.all("select * from imports")).toEqual([]);
});
