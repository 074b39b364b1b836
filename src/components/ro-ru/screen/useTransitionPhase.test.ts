/*
 * Steps a fake clock through one opening and one closing, reading the phase a millisecond before
 * each change is due and again when it is.
 */
import { act, renderHook } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { useTransitionPhase } from "./useTransitionPhase";

it("passes through four phases of 250 ms", () => {
  vi.useFakeTimers();
  const { result, rerender } = renderHook(({ isOpen }) => useTransitionPhase(isOpen), {
    initialProps: { isOpen: false },
  });
  // The timers set state, so act lets React render before the phase is read.
  const after = (time: number) => {
    act(() => {
      vi.advanceTimersByTime(time);
    });
    return result.current;
  };
  expect(after(1000)).toBe("exited");
  rerender({ isOpen: true });
  expect(after(249)).toBe("entering");
  expect(after(1)).toBe("entered");
  rerender({ isOpen: false });
  expect(after(249)).toBe("exiting");
  expect(after(1)).toBe("exited");
  vi.useRealTimers();
});
