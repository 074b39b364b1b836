/*
 * Tests the price queries against a signed-in test farm: the polled quotes through their hook, and
 * the local bids through the client directly. The quote tests fix the clock, because the hook
 * derives its default dates, its polling and `lastUpdated` from it. The bid test chains its
 * queries, each taking its variables from the answer before.
 */
import type { Farm } from "@test/farm";
import { openSignedInFarm } from "@test/openSignedInFarm";
import { act, renderHook } from "@testing-library/react";
import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import { marketingClient } from "@/collection/graphql/clients";
import { GET_BIDS_BY_BUYER, GET_BIDS_BY_COUNTY, GET_COUNTIES, useCommodityQuotes } from ".";

const MINUTE = 60_000;
let farm: Farm;

// Runs before the inner `beforeEach`, so the farm opens on the real clock; restoring the timers
// after each test keeps it so for the next one.
beforeEach(async () => {
  farm = await openSignedInFarm();
});

afterEach(() => {
  vi.useRealTimers();
});

/**
 * `Object(body)` turns a missing body into an empty object, so reading `variables` gives undefined
 * instead of throwing.
 */
const variablesOf = (operation: string) =>
  farm.requests
    .filter((request) => request.operation === operation)
    .map(({ body }) => Object(body).variables);

describe("quotes", () => {
  beforeEach(() => {
    // Only the date, timeouts and intervals are faked; whatever else the rendering and the
    // requests rely on keeps running.
    vi.useFakeTimers({
      now: new Date(2020, 9, 7, 12),
      toFake: ["Date", "setTimeout", "clearTimeout", "setInterval", "clearInterval"],
    });
  });

  // Without dates, the hook asks from today to 31 August of next year: on 7 October 2020 that is
  // 2020-10-07 to 2021-08-31.
  it.each([
    [
      { skipContracts: false },
      { endDate: "2021-08-31", skipContracts: false, startDate: "2020-10-07" },
    ],
    [
      { endDate: new Date(2021, 1, 1), skipContracts: true, startDate: new Date(2021, 0, 1) },
      { endDate: "2021-02-01", skipContracts: true, startDate: "2021-01-01" },
    ],
  ])("for %j ask %j", async (options, variables) => {
    const { result } = renderHook(() => useCommodityQuotes(options));
    await vi.waitFor(() => expect(result.current.data).toBeDefined());
    expect(variablesOf("getCommodityQuotes")).toEqual([variables]);
    const [corn] = result.current.data?.commodityQuotes ?? [];
    // A skipped field is absent from the answer, not null, hence the check for the key.
    expect("contracts" in corn!).toBe(!options.skipContracts);
  });

  it("come anew every minute, and tell when the last ones came", async () => {
    const { result } = renderHook(() => useCommodityQuotes({}));
    expect(result.current.lastUpdated).toBeNull();
    // Only the month is matched, since the time is in UTC and its day can differ from the local
    // one.
    await vi.waitFor(() => expect(result.current.lastUpdated).toMatch(/^2020-10-/));
    const { lastUpdated } = result.current;
    const first = result.current.data?.commodityQuotes;

    // While the poll fails, the former quotes stay and so does their time: the hook sets
    // `lastUpdated` only when its data turn fresh.
    const recover = farm.fail("getCommodityQuotes");
    await act(() => vi.advanceTimersByTimeAsync(MINUTE));
    await vi.waitFor(() => expect(variablesOf("getCommodityQuotes")).toHaveLength(2));
    await vi.waitFor(() => expect(result.current.isOutdated).toBe(true));
    expect(result.current.lastUpdated).toBe(lastUpdated);
    expect(result.current.data?.commodityQuotes).toEqual(first);

    recover();
    await act(() => vi.advanceTimersByTimeAsync(MINUTE));
    // The first good answer ends the outdated state, which sets a new time.
    await vi.waitFor(() => expect(result.current.lastUpdated).not.toBe(lastUpdated));
    expect(result.current.data?.commodityQuotes).not.toEqual(first);
  });
});

it("local bids are found by county, then by their buyer", async () => {
  const { data: near } = await marketingClient.query({ query: GET_COUNTIES });
  const own = near?.getCountiesNearby.find(({ name }) => name === "Story");
  const { data } = await marketingClient.query({
    query: GET_BIDS_BY_COUNTY,
    variables: { bidType: "SPOT", commodity: 1, counties: [own?.fips ?? ""] },
  });
  expect(data?.bidsByCounty).toHaveLength(4);
  const [{ buyer, history, price }] = data?.bidsByCounty ?? [];
  // The history runs from old to new, so its last close is the current price.
  expect(history?.at(-1)?.close).toBe(price);

  const answer = await marketingClient.query({
    query: GET_BIDS_BY_BUYER,
    variables: { buyers: [buyer?.id ?? 0] },
  });
  const bids = answer.data?.bids ?? [];
  // Sets fold the repeated names: whatever the number of bids, they name one buyer.
  expect(new Set(bids.map((bid) => bid.buyer.name))).toEqual(new Set([buyer?.name]));
  expect(new Set(bids.map((bid) => bid.underlying.commodity.name))).toEqual(
    new Set(["Corn", "Soybeans", "Oats"]),
  );
});
