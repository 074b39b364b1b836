/*
 * Drives the leave guard through real changes of the address, which the browser reports later;
 * hence the polling. A guarded move is first put back to "#loads" and carried out once the
 * question is answered or no longer needed.
 */
import { renderHook } from "@testing-library/react";
import { afterEach, expect, it, vi } from "vitest";
import { useLeaveGuard } from "./useLeaveGuard";

afterEach(() => {
  window.location.hash = "";
});

it("asks once for a form that stands above another one, and each time anew", async () => {
  window.location.hash = "#loads";
  const ask = vi.fn((): Promise<void> => Promise.reject());
  renderHook(() => useLeaveGuard(true, ask));
  // Both guards share one `ask`, which is therefore called once for each attempt.
  renderHook(() => useLeaveGuard(true, ask));

  // The second round shows that a refusal leaves the guard ready to ask again.
  for (const times of [1, 2]) {
    window.location.hash = "#fields";
    await expect.poll(() => ask.mock.calls.length).toBe(times);
    expect(window.location.hash).toBe("#loads");
    // Both moves, there and back, have been told by now.
    await new Promise((resolve) => setTimeout(resolve, 50));
    expect(ask).toHaveBeenCalledTimes(times);
  }

  ask.mockImplementation(() => Promise.resolve());
  window.location.hash = "#fields";
  await expect.poll(() => ask.mock.calls.length).toBe(3);
  await expect.poll(() => window.location.hash).toBe("#fields");
});

it("goes on without an answer once everything is saved", async () => {
  window.location.hash = "#loads";
  const ask = vi.fn(() => new Promise<void>(() => {}));
  const { rerender } = renderHook((isUnsaved) => useLeaveGuard(isUnsaved, ask), {
    initialProps: true,
  });
  window.location.hash = "#fields";
  await expect.poll(() => ask.mock.calls.length).toBe(1);
  expect(window.location.hash).toBe("#loads");
  // Releasing the last guard ends the wait, though `ask` never settles.
  rerender(false);
  await expect.poll(() => window.location.hash).toBe("#fields");
});
