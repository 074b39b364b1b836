/*
 * Tests the choices from the casting of a record up to the hook, against a farm server that
 * records its requests and can fail, hold or lose its answers. The tests of the hook change
 * choices through the accessor, then compare what it shows with the bodies that were posted. A
 * choice shows before its save is through, so the posts are waited for.
 */
import type { Farm } from "@test/farm";
import { openSignedInFarm } from "@test/openSignedInFarm";
import { sendJson } from "@test/requests";
import { act, renderHook, waitFor } from "@testing-library/react";
import { findLast } from "lodash-es";
import { Suspense } from "react";
import { beforeEach, describe, expect, it } from "vitest";
import { UserConfigSchema, useUserConfig } from "./index";

/**
 * Written out instead of cast from the schema, so that a changed default is noticed here.
 */
const defaults = {
  activitySortCriteria: "category",
  didOnboarding: false,
  fieldSortCriteria: "default",
  fieldViewType: "cards",
  mapBounds: { center: "39.833333, -98.583333", zoom: 5 },
};

describe("a record of choices", () => {
  // Casting converts as well as fills: "true" becomes true, "7" becomes 7 while the center beside
  // it keeps its default, and the unknown `goats` is stripped.
  it.each([
    [undefined, defaults],
    [
      { didOnboarding: "true", goats: 3 },
      { ...defaults, didOnboarding: true },
    ],
    [{ fieldViewType: "mosaic" }, { ...defaults, fieldViewType: "mosaic" }],
    [{ mapBounds: { zoom: "7" } }, { ...defaults, mapBounds: { ...defaults.mapBounds, zoom: 7 } }],
  ])("%j is cast to a full one", (record, expected) => {
    expect(UserConfigSchema.cast(record, { stripUnknown: true })).toEqual(expected);
  });

  // Null throws too, which is why `complete` drops nulls before it casts.
  it.each([
    { activitySortCriteria: null },
    { fieldViewType: ["cards"] },
    { didOnboarding: "maybe" },
    { mapBounds: "here" },
    { mapBounds: { zoom: "near" } },
  ])("%j can't be cast", (record) => {
    expect(() => UserConfigSchema.cast(record)).toThrow();
  });
});

describe("the user's choices", () => {
  let farm: Farm;

  beforeEach(async () => {
    farm = await openSignedInFarm();
  });

  const openConfig = async () => {
    const { result } = await act(async () =>
      renderHook(useUserConfig, { wrapper: ({ children }) => <Suspense>{children}</Suspense> }),
    );
    // The hook suspends during its first read, and there is no accessor until that ends.
    await waitFor(() => expect(result.current).toBeInstanceOf(Function));
    return result;
  };

  const saves = () =>
    farm.requests
      .filter(({ operation }) => operation === "POST /v2.0/config")
      .map(({ body }) => body);

  it("start with the defaults and follow every form of change", async () => {
    // An empty record makes every choice a default. It has to end before the saves: each lays its
    // change over a fresh read, so the third would otherwise post the default map bounds instead
    // of zoom 9.
    const relent = farm.fail("GET /v2.0/config", 200, {});
    const config = await openConfig();
    expect(config.current()).toMatchObject(defaults);
    relent();

    await act(async () => config.current("fieldViewType", "list"));
    await act(async () => config.current({ mapBounds: { center: "1, -2", zoom: 9 } }));
    expect(config.current("fieldViewType")).toBe("list");
    expect(config.current("mapBounds")).toMatchObject({ center: "1, -2", zoom: 9 });
    // Null turns into an absent value, which casting fills with "cards".
    await act(async () => config.current("fieldViewType", null));
    expect(config.current("fieldViewType")).toBe("cards");
    await waitFor(() => expect(saves()).toHaveLength(3));
    expect(saves().at(-1)).toMatchObject({
      field_view_type: "cards",
      map_bounds: { center: "1, -2", zoom: 9 },
    });
  });

  it("are saved for somebody who has never chosen anything", async () => {
    // The empty answer stays in force here, so the save itself builds on a record without choices.
    farm.fail("GET /v2.0/config", 200, {});
    const config = await openConfig();
    await act(async () => config.current("didOnboarding", true));
    await waitFor(() => expect(saves()).toHaveLength(1));
    expect(saves()[0]).toMatchObject({ did_onboarding: true, field_view_type: "cards" });
  });

  it("leave those of another device alone", async () => {
    const config = await openConfig();
    // This post bypasses the cache and counts as the first save. The hook's own is the second, and
    // knows "acreage" only because it reads the server again before posting.
    await sendJson("/config", { field_sort_criteria: "acreage" });
    await act(async () => config.current("fieldViewType", "list"));
    await waitFor(() => expect(saves()).toHaveLength(2));
    expect(saves()[1]).toMatchObject({ field_sort_criteria: "acreage", field_view_type: "list" });
  });

  it("keep both of two changes made at once", async () => {
    const config = await openConfig();
    // Neither call waits for the other. The saves run in order, so the second reads what the first
    // has stored and posts both.
    await act(async () => {
      config.current("fieldViewType", "list");
      config.current("fieldSortCriteria", "asc");
    });
    await waitFor(() => expect(saves()).toHaveLength(2));
    expect(saves()[1]).toMatchObject({ field_view_type: "list", field_sort_criteria: "asc" });
  });

  it("show a change at once and take it back when it can't be saved", async () => {
    const config = await openConfig();
    // While the answer is held back, "list" can only come from the cache.
    const release = farm.hold("POST /v2.0/config");
    await act(async () => config.current("fieldViewType", "list"));
    expect(config.current("fieldViewType")).toBe("list");
    await waitFor(() => expect(saves()).toHaveLength(1));
    await act(async () => release());

    // "list" is saved by now, so it is what the failed change to "cards" falls back to.
    farm.fail("POST /v2.0/config");
    await act(async () => config.current("fieldViewType", "cards"));
    await waitFor(() => expect(config.current("fieldViewType")).toBe("list"));
  });

  it("show a change that was made although its answers were lost", async () => {
    const config = await openConfig();
    farm.loseAnswer("POST /v2.0/config");
    await act(async () => config.current("fieldViewType", "list"));
    // More than one post shows that the save was repeated; a read as the last request shows that
    // the stored choices were fetched afterwards.
    await waitFor(() => {
      const last = findLast(farm.requests, ({ operation }) => operation.endsWith("/config"));
      expect(saves().length).toBeGreaterThan(1);
      expect(last?.operation).toBe("GET /v2.0/config");
    });
    await waitFor(() => expect(config.current("fieldViewType")).toBe("list"));
  });
});
