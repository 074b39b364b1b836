/*
 * Checks when a change of connection is reported, with a fake clock and a mocked
 * `navigator.onLine`. The helper changes that value and then sends the matching window event, as
 * the hook reads the one when told by the other.
 */
import { act, renderHook } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { useConnectivityChange } from "./useConnectivityChange";

const onLine = vi.spyOn(navigator, "onLine", "get");

const setOnline = (isOnline: boolean) => {
  onLine.mockReturnValue(isOnline);
  act(() => {
    window.dispatchEvent(new Event(isOnline ? "online" : "offline"));
  });
};
const wait = (ms: number) => act(() => vi.advanceTimersByTime(ms));

beforeEach(() => {
  vi.useFakeTimers();
  onLine.mockReturnValue(true);
  // Vitest runs a function returned from here after each test.
  return () => vi.useRealTimers();
});

it("tells of a lost connection after the delay, and of its return at once", () => {
  const { result } = renderHook(() => useConnectivityChange());
  setOnline(false);
  // One millisecond short of the default delay of 5000.
  wait(4999);
  expect(result.current).toBe(true);
  wait(1);
  expect(result.current).toBe(false);
  setOnline(true);
  expect(result.current).toBe(true);
});

it("hides a short drop", () => {
  const { result } = renderHook(() => useConnectivityChange());
  setOnline(false);
  wait(4000);
  setOnline(true);
  wait(10_000);
  expect(result.current).toBe(true);
  // Coming back has cleared the timer, not merely outrun it.
  expect(vi.getTimerCount()).toBe(0);
});

it("tells at once without a delay, and of an offline start", () => {
  const { result } = renderHook(() => useConnectivityChange(0));
  setOnline(false);
  expect(result.current).toBe(false);
  // The first state is already offline, so no delay applies.
  expect(renderHook(() => useConnectivityChange()).result.current).toBe(false);
  expect(vi.getTimerCount()).toBe(0);
});
