/*
 * Checks what the metrics module hands to its two services: page views and events through a faked
 * `openSegment`, guidance events through `window.pendo`. `openMetrics` loads the module anew and
 * returns its exports with a list that the fake client fills, one entry per call. The keys live in
 * the shared `build` object, which `beforeEach` sets back; tests change one before they load the
 * module. Delivery is asynchronous, so the checks wait for it.
 */
import { beforeEach, describe, expect, it, vi } from "vitest";
import type { AnalyticsClient } from "./analytics";
import type { GuidanceClient } from "./pendo";

/**
 * Vitest moves `vi.mock` above the imports, so whatever its factories use has to be hoisted as
 * well.
 */
const build = vi.hoisted(() => ({ segmentKey: "", pendoKey: "" }));
const segment = vi.hoisted(() => ({ openSegment: vi.fn() }));
vi.mock("@/lib/settings", () => ({ settings: build }));
vi.mock("@/lib/afterFirstScreen", () => ({ afterFirstScreen: async () => {} }));
vi.mock("./segment", () => segment);

/** The module as a page loads it, and a list of what the service got. */
const openMetrics = async () => {
  // Without this the import below would return the module already loaded, with all it remembers,
  // such as the values of an earlier fire.
  vi.resetModules();
  const sent: unknown[][] = [];
  const keep =
    (operation: string) =>
    (...given: unknown[]) =>
      sent.push([operation, ...given]);
  const client: AnalyticsClient = {
    identify: keep("identify"),
    group: keep("group"),
    page: keep("page"),
    track: keep("track"),
  };
  segment.openSegment.mockResolvedValue(client);
  return { sent, metrics: await import("./index") };
};

beforeEach(() => {
  Object.assign(build, { segmentKey: "segment", pendoKey: "" });
  // The mock outlives a single test, and the check that nobody called it needs a count from zero.
  segment.openSegment.mockClear();
});

describe("page views", () => {
  // `#password/reset` stays whole because nothing follows it; a further part behind it becomes
  // `:token`. An invite loses its whole query, while the consent route keeps the query with the
  // token's value masked.
  it.each([
    ["#fields", "#fields"],
    ["#fields/7?year=2024", "#fields/7?year=2024"],
    ["", ""],
    ["#password/reset", "#password/reset"],
    ["#password/reset/one-time", "#password/reset/:token"],
    ["#/password/reset/one-time", "#password/reset/:token"],
    ["#/invite?token=one-time", "#invite"],
    ["#zenthra_plus/consent?token=one-time", "#zenthra_plus/consent?token=***"],
  ])("of %s tell the path %s", async (hash, path) => {
    const { sent, metrics } = await openMetrics();
    window.location.hash = hash;
    metrics.page("Screen");
    const sizes = { width: 0, height: 0, availWidth: 0, availHeight: 0 };
    // The client comes out of a promise, so the call arrives later. Comparing the whole list also
    // rules out a second entry.
    await vi.waitFor(() => expect(sent).toEqual([["page", "Screen", { path, screenSize: sizes }]]));
  });

  it("go nowhere without a key", async () => {
    build.segmentKey = "";
    const { metrics } = await openMetrics();
    metrics.page("Fields");
    metrics.LOGIN_LOGIN.track({ outcome: "success" });
    await Promise.resolve();
    expect(segment.openSegment).not.toHaveBeenCalled();
  });
});

describe("events", () => {
  const properties = (sent: unknown[][]) => sent.map(([, , values]) => values);

  it("carry the declared properties, filled by this fire alone", async () => {
    const { sent, metrics } = await openMetrics();
    const values = { crop_year: 2024, modal_name: "onboarding_details", origin: "menu" };
    metrics.MARKETING_ONBOARDING_ADD_CROP.track(values);
    // Gives no modal name, and the one of the first fire must not come back: null is expected
    // instead. The 0 is expected as null too, and `origin` from above must not be sent at all.
    metrics.MARKETING_ONBOARDING_ADD_CROP.track({ crop_year: 0 });
    const fixed = { context: "Onboarding Info", entity: "Add Crop" };
    await vi.waitFor(() =>
      expect(properties(sent)).toEqual([
        { ...fixed, modal_name: "onboarding_details", crop_year: 2024 },
        { ...fixed, modal_name: null, crop_year: null },
      ]),
    );
  });

  it("with deltas also carry the values of the fire before", async () => {
    const { sent, metrics } = await openMetrics();
    const event = metrics.BIN_DETAIL_VIEW_FILTER_CHANGE;
    event.track({ begin_date: "2024-01-01", end_date: "2024-02-01" }, { deltas: true });
    // The first fire's dates, 2024-01-01 and 2024-02-01, are the previous values here; the first
    // fire itself had null there.
    event.track({ begin_date: "2024-03-01", end_date: "2024-04-01" }, { deltas: true });
    await vi.waitFor(() =>
      expect(properties(sent)).toEqual([
        expect.objectContaining({
          current_begin_date: "2024-01-01",
          previous_begin_date: null,
          previous_end_date: null,
        }),
        expect.objectContaining({
          current_end_date: "2024-04-01",
          previous_begin_date: "2024-01-01",
          previous_end_date: "2024-02-01",
        }),
      ]),
    );
  });

  it("send the declared texts of a choice that nobody made", async () => {
    const { sent, metrics } = await openMetrics();
    metrics.EXPLORER_GALLERY_SCROLL.track();
    metrics.PRODUCT_LOG_PURCHASE_MODAL_OPEN.track();
    await vi.waitFor(() =>
      expect(properties(sent)).toEqual([
        { context: "Explorer", direction: ["newer", "older"] },
        {},
      ]),
    );
  });

  it("need a name", async () => {
    const { metrics } = await openMetrics();
    expect(() => metrics.eventFactory("")).toThrow("must pass name and options");
  });
});

describe("guidance", () => {
  beforeEach(() => {
    vi.useFakeTimers();
    // Vitest runs a returned function after each test. A `window.pendo` left behind would make
    // `loadPendo` return at once, and an old script in the head could satisfy the last check.
    return () => {
      vi.useRealTimers();
      delete window.pendo;
      document.head.replaceChildren();
    };
  });

  it("holds events until the tool is found, and keeps their order", async () => {
    build.pendoKey = "pendo";
    const { metrics } = await openMetrics();
    metrics.trackCashContractSave(false, "kebab_menu");
    metrics.trackMarketingCropSave();
    const track = vi.fn<GuidanceClient["track"]>();
    // The tool appears only after both saves, and even then gets nothing within the same turn.
    window.pendo = { initialize: () => {}, track };
    expect(track).not.toHaveBeenCalled();

    await vi.advanceTimersByTimeAsync(1000);
    expect(track.mock.calls).toEqual([
      ["CASH_CONTRACT_SAVE", { MARKETED_CROP_MODIFIED: false, SOURCE_CTA: "kebab_menu" }],
      ["MARKETING_CROP_SAVE", {}],
    ]);
    // Once the tool is found, no timer may go on looking for it.
    expect(vi.getTimerCount()).toBe(0);
  });

  it("brings the tool's script to the page with a key, and does nothing without", async () => {
    const off = await openMetrics();
    off.metrics.trackMarketingCropSave();
    expect(vi.getTimerCount()).toBe(0);

    build.pendoKey = "pendo";
    const on = await openMetrics();
    on.metrics.trackMarketingCropSave();
    await vi.advanceTimersByTimeAsync(0);
    // The first `pendo` is the key, which `loadPendo` puts into the path before the file's name.
    expect(document.head.querySelector("script")?.src).toContain("/pendo/pendo.js");
  });
});
