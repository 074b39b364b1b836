/*
 * Tests the two halves of prefetching: the requests that wait for a signed-in user, and the
 * repeated refresh with its tries after a failure. The refresh tests run on fake timers, so a call
 * count at an exact millisecond tells which timer made the call.
 */
import { openFarm } from "@test/farm";
import { afterEach, expect, it, vi } from "vitest";
import { authentication } from "@/context/auth";
import { callAtInterval } from "./callAtInterval";
import { prefetch } from "./prefetch";

afterEach(() => {
  vi.useRealTimers();
});

it("asks for what every screen needs, once and only for a signed-in user", async () => {
  const farm = await openFarm();
  const asked = () => farm.requests.map(({ operation }) => operation);
  prefetch();
  await vi.waitFor(() => expect(asked()).toEqual([]));

  await farm.signIn();
  await authentication();
  // `prefetch` runs once for a page load, so this second call adds nothing: the requests come from
  // the first, which was waiting for the user.
  prefetch();
  const expected = [
    "GET /v2.0/config",
    "GET /v2.0/users/me",
    "GetFieldCrops",
    "getAllUnits",
    "getCommodities",
    "getCurrentEnterprise",
  ];
  // Sorted, because the requests leave together and their order carries no meaning.
  await vi.waitFor(() => expect([...asked()].sort()).toEqual(expected));
});

it("refreshes at an interval that starts with the end of the first run, failed or not", async () => {
  vi.useFakeTimers();
  const refresh = vi.fn(() => new Promise<void>((resolve) => setTimeout(resolve, 2000)));
  // Replaces the two-second run for one call only: the first fails at once, so the interval counts
  // from 0 and the second call falls at 600,000. The ten-minute pause isn't shorter than the
  // interval, so no extra try is set.
  refresh.mockRejectedValueOnce(new Error("no answer"));
  callAtInterval(refresh, 600_000);
  await vi.advanceTimersByTimeAsync(599_999);
  expect(refresh).toHaveBeenCalledTimes(1);
  await vi.advanceTimersByTimeAsync(1);
  expect(refresh).toHaveBeenCalledTimes(2);
  refresh.mockRejectedValueOnce(new Error("no answer"));
  await vi.advanceTimersByTimeAsync(1_200_000);
  expect(refresh).toHaveBeenCalledTimes(4);
});

it("doesn't wait a day after a failure, nor for a minute once the connection is back", async () => {
  vi.useFakeTimers();
  const refresh = vi.fn(async () => {});
  // Two kinds of failure: the first is tried again after ten minutes, the second is cut short by
  // the `online` event.
  refresh.mockRejectedValueOnce(new Error("broken")).mockRejectedValueOnce(new TypeError("cut"));
  callAtInterval(refresh, 86_400_000);
  await vi.advanceTimersByTimeAsync(600_000);
  expect(refresh).toHaveBeenCalledTimes(2);
  window.dispatchEvent(new Event("online"));
  expect(refresh).toHaveBeenCalledTimes(3);
  // The early try has cleared the pending timer, so an hour brings no further call; the next is
  // due with the daily interval.
  await vi.advanceTimersByTimeAsync(3_600_000);
  expect(refresh).toHaveBeenCalledTimes(3);
});
