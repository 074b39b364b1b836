/*
 * Checks when the forecast hook asks the server and what it reports meanwhile. Each test opens a
 * farm with its own flags, mounts the hook through `follow` and moves a fake clock, so ten minutes
 * pass at once. Requests are counted from the farm's log by operation name. Hooks are unmounted
 * before a test ends where they would go on asking.
 */
import { openFarm } from "@test/farm";
import { act, renderHook } from "@testing-library/react";
import type { ReactNode } from "react";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { type FlagClient, FlagClientContext, type ReleaseFlags } from "@/lib/flags";
import { useFieldForecast } from ".";

const MINUTE = 60_000;
const flags: ReleaseFlags = { "forecast-api-access": true };
const noFlags: ReleaseFlags = {};

/**
 * A stand-still client: it is ready from the start and never announces a change, so the flags
 * given to `open` hold for the whole test.
 */
const toFlagClient = (getFlags: FlagClient["getFlags"]): FlagClient => ({
  getFlags,
  getStatus: () => "ready",
  onChange: () => () => {},
  close: () => {},
  describeUser: () => {},
});

const open = async (getFlags = () => flags) => {
  const farm = await openFarm();
  await farm.signIn();
  const client = toFlagClient(getFlags);
  const wrapper = ({ children }: { children: ReactNode }) => (
    <FlagClientContext value={client}>{children}</FlagClientContext>
  );
  const [field] = farm.records().list("Field", { name: "North Pivot" });
  return {
    farm,
    countRequests: () =>
      farm.requests.filter(({ operation }) => operation === "getWeatherForecast").length,
    // Each call mounts a hook of its own for the same field. The arguments travel as one tuple, so
    // `rerender` can replace skip and start together.
    follow: (skip?: boolean, start?: string) =>
      renderHook((props) => useFieldForecast(field.id, ...props), {
        wrapper,
        initialProps: [skip, start] as [boolean?, string?],
      }),
  };
};

/**
 * Timers that fire here may change the hook's state, so the clock moves inside `act`.
 */
const wait = (time: number) => act(() => vi.advanceTimersByTimeAsync(time));

beforeEach(() => {
  // Only these three are faked; other timers keep running in real time.
  vi.useFakeTimers({ toFake: ["Date", "setTimeout", "clearTimeout"] });
});

afterEach(async () => {
  // The next test's farm is another one.
  await vi.advanceTimersByTimeAsync(20 * MINUTE);
  // Comes last, because the timers still pending live on the fake clock and have to run out there.
  vi.useRealTimers();
});

it("asks once for all who show the same field, and again after ten minutes", async () => {
  const { countRequests, follow } = await open();
  const [one, other] = [follow(), follow()];
  expect(one.result.current).toEqual({ enabled: true, loading: true });
  await vi.waitFor(() => expect(one.result.current.forecast?.weeklyForecast).toHaveLength(7));
  await vi.waitFor(() => expect(other.result.current).toEqual(one.result.current));
  expect(countRequests()).toBe(1);

  await wait(9 * MINUTE);
  expect(countRequests()).toBe(1);
  // The tenth minute brings the second request, and loading stays false because the old forecast
  // is still there to show.
  await wait(MINUTE);
  expect(one.result.current.loading).toBe(false);
  expect(countRequests()).toBe(2);
  one.unmount();
  other.unmount();
});

it("asks for another day apart, and shows no other day's weather meanwhile", async () => {
  const { countRequests, follow } = await open();
  const { result, rerender, unmount } = follow();
  await vi.waitFor(() => expect(result.current.forecast).toBeDefined());
  rerender([false, "2024-07-04T00:00:00Z"]);
  // Checked right after the new start is given: the former day's forecast must be gone before the
  // new one arrives.
  expect(result.current).toEqual({ enabled: true, loading: true });
  await vi.waitFor(() => expect(result.current.forecast).toBeDefined());
  expect(countRequests()).toBe(2);
  unmount();
});

it.each(["disconnect", "fail"] as const)("tries again ten minutes after a %s", async (trouble) => {
  const { farm, countRequests, follow } = await open();
  const recover = farm[trouble]("getWeatherForecast");
  const { result, unmount } = follow();
  await vi.waitFor(() => expect(countRequests()).toBe(1));
  // One minute is too short for another try, so the hook still counts as loading but now offers
  // `retry`.
  await wait(MINUTE);
  const retry = expect.any(Function);
  expect(result.current).toEqual({ enabled: true, loading: true, retry });
  recover();
  // Nobody calls `retry` here; the passing of ten minutes alone has to bring the forecast.
  await wait(10 * MINUTE);
  await vi.waitFor(() => expect(result.current.forecast).toBeDefined());
  unmount();
});

it("tries again as soon as the connection is back", async () => {
  const { farm, countRequests, follow } = await open();
  const reconnect = farm.disconnect("getWeatherForecast");
  const { result, unmount } = follow();
  await vi.waitFor(() => expect(countRequests()).toBe(1));
  // Lets the failure reach the hook before the connection returns.
  await wait(0);
  reconnect();
  // The event has to start the new request, as the clock is not moved on by ten minutes here.
  window.dispatchEvent(new Event("online"));
  await vi.waitFor(() => expect(result.current.forecast).toBeDefined());
  unmount();
});

it("asks nothing while it is skipped or switched off", async () => {
  const { countRequests, follow } = await open();
  // A skipped hook reports loading although it asks nothing; a switched-off one reports neither
  // enabled nor loading.
  expect(follow(true).result.current).toEqual({ enabled: true, loading: true });
  const off = await open(() => noFlags);
  expect(off.follow().result.current).toEqual({ enabled: false, loading: false });
  await wait(MINUTE);
  expect(countRequests() + off.countRequests()).toBe(0);
});
