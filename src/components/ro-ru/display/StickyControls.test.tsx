/*
 * Drives `StickyControls` through faked positions and scroll events, checking both sides of the
 * point where it sticks.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { StickyControls } from "./StickyControls";

it("sticks while its place lies below the window, and keeps that place's height", () => {
  // Set on the prototype, so it answers for the holder too; it must be restored at the end.
  const place = vi.spyOn(HTMLElement.prototype, "getBoundingClientRect");
  const scrollTo = (bottom: number) => {
    place.mockReturnValue(new DOMRect(0, bottom - 70, 100, 70));
    fireEvent.scroll(window);
  };
  const stickyStyle = { zIndex: 1 };
  render(<StickyControls stickyStyle={stickyStyle}>Save</StickyControls>);
  const bar = screen.getByText("Save").parentElement as HTMLElement;

  scrollTo(window.innerHeight + 1);
  expect([bar.style.zIndex, bar.parentElement?.style.minHeight]).toEqual(["1", "70px"]);
  // Touching the window's edge is not enough: the comparison is strict.
  scrollTo(window.innerHeight);
  expect([bar.style.zIndex, bar.parentElement?.style.minHeight]).toEqual(["", ""]);
  place.mockRestore();
});
