/*
 * Runs the hook on a fake clock: no wait under a name order, a wait under a rain order, and its
 * end after ten seconds without rain.
 */
import { act, renderHook } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { historicalRainfall } from "@/collection/graphql/weather";
import { useRainfallWait } from "./useRainfallWait";

it("waits for the rain that orders the list, but not for a service that hangs", () => {
  vi.useFakeTimers();
  historicalRainfall(undefined);
  const { result, rerender } = renderHook(useRainfallWait, { initialProps: "fieldname" });
  expect(result.current).toBe(false);
  rerender("desc");
  expect(result.current).toBe(true);
  // The timer starts with the rerender, so the full wait is counted from there.
  act(() => vi.advanceTimersByTime(10_000));
  expect(result.current).toBe(false);
  vi.useRealTimers();
});
