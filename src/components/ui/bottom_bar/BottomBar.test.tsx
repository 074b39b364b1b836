/*
 * Drives the bar with fake timers and, after each step, checks its text together with the layout's
 * class that makes room for it.
 */
import { act, render, screen } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { BottomBar } from ".";

const layoutHasRoom = () =>
  Boolean(document.getElementById("layout")?.classList.contains("field-bottom-bar"));
const state = () => [screen.getByTestId("bar").textContent, layoutHasRoom()];
const wait = (time: number) => act(() => vi.advanceTimersByTime(time));

const draw = (key: string, text = key) => (
  <BottomBar data-testid="bar">
    <b key={key}>{text}</b>
  </BottomBar>
);

it("slides out and in for other content, and changes the same in place", () => {
  vi.useFakeTimers();
  const { rerender, unmount } = render(draw("zoom"));
  expect(state()).toEqual(["zoom", true]);
  rerender(draw("zoom", "zoom in"));
  expect(state()).toEqual(["zoom in", true]);

  // The bar slides out with the first "zoom" element, as "zoom in" was only drawn in place and
  // never stored.
  rerender(draw("select"));
  expect(state()).toEqual(["zoom", false]);
  wait(300);
  // A change during the pause flips the bar back at once; the two timers, due at 500 and 800, each
  // flip it again.
  rerender(draw("save"));
  expect(state()).toEqual(["zoom", true]);
  wait(200);
  expect(state()).toEqual(["save", false]);
  wait(300);
  expect(state()).toEqual(["save", true]);

  rerender(draw("zoom"));
  unmount();
  wait(1000);
  expect(layoutHasRoom()).toBe(false);
  vi.useRealTimers();
});
