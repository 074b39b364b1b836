/*
 * Tests the config record from `createConfig` against the requests and stored records of a test
 * farm. Each case signs in, creates a config and lets `authentication` make the user known, which
 * sets off the first read. The later cases then let saves meet other saves or a failed read, and
 * check what ended up stored.
 */
import { openFarm } from "@test/farm";
import { waitFor } from "@testing-library/react";
import { afterEach, expect, it, vi } from "vitest";
import { restClient } from "@/collection/graphql/clients";
import { saveUserConfig } from "@/collection/graphql/userConfig/saveUserConfig";
import { authentication } from "@/context/auth";
import { createConfig } from "./createConfig";

// The client is shared by the cases; a user left in its cache would make the next config read at
// once.
afterEach(() => restClient.clearStore());

const open = async () => {
  const farm = await openFarm();
  await farm.signIn();
  const count = (operation: string) =>
    farm.requests.filter((request) => request.operation === operation).length;
  // A function, so that each call looks at the record as it is by then.
  const stored = () => farm.records().list("PersonalConfig")[0]?.values;
  return { farm, count, stored };
};

it("reads itself once, when the user is known, and announces no changes", async () => {
  const { count } = await open();
  const config = createConfig();
  const change = vi.fn();
  const sync = vi.fn();
  config.on("change", change).on("sync", sync);
  // Without a user in the cache there is nothing to read for yet.
  expect(count("GET /v2.0/config")).toBe(0);

  await authentication();
  await waitFor(() => expect(sync).toHaveBeenCalledOnce());

  expect(config.get("did_onboarding")).toBe(true);
  expect(config.user_id).toBeTypeOf("number");
  // The read is silent, so listeners hear "sync" but no "change".
  expect(change).not.toHaveBeenCalled();
  expect(count("GET /v2.0/config")).toBe(1);
});

it("saves the whole record without undoing what the screens saved meanwhile", async () => {
  const { stored } = await open();
  await authentication();
  const config = createConfig();
  await waitFor(() => expect(config.has("field_sort_criteria")).toBe(true));
  // The config isn't told of this. Its own copy still has the older order, which `save` must
  // replace from the cache before sending.
  await saveUserConfig({ fieldSortCriteria: "acreage" });

  await config.set("closed-banner", true).save();

  expect(stored()).toMatchObject({
    "closed-banner": true,
    field_sort_criteria: "acreage",
  });
});

it("keeps a choice of the screens that is on its way", async () => {
  const { count, farm, stored } = await open();
  await authentication();
  const config = createConfig();
  await waitFor(() => expect(config.has("field_sort_criteria")).toBe(true));
  const arrive = farm.hold("POST /v2.0/config");
  const sorting = saveUserConfig({ fieldSortCriteria: "acreage" });
  // Makes sure the first save is under way, and still unanswered, when the second begins.
  await waitFor(() => expect(count("POST /v2.0/config")).toBe(1));

  const closing = config.set("closed-banner", true).save();
  arrive();
  await Promise.all([sorting, closing]);

  expect(stored()).toMatchObject({ "closed-banner": true, field_sort_criteria: "acreage" });
});

it("reads before it saves when the first read failed, and keeps the choice", async () => {
  const { farm, stored, count } = await open();
  const hearFailure = farm.hold("GET /v2.0/config", 503);
  await authentication();
  const config = createConfig();
  await waitFor(() => expect(count("GET /v2.0/config")).toBe(1));

  // The first read is still held here. `save` waits for its failure, reads again, and only then
  // sends.
  const saving = config.set("closed-banner", true).save();
  hearFailure();
  await saving;

  expect(config.get("closed-banner")).toBe(true);
  // The view type was never set here, so it shows that the rest of the record survived.
  expect(stored()).toMatchObject({ "closed-banner": true, field_view_type: "cards" });
});
