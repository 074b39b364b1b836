/*
 * Checks how filters are counted, which controls the props bring out, and that a delayed search
 * reaches the newest callback.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { Filters } from "./Filters";
import { getFilterCount } from "./getFilterCount";

// An entry counts once however much it holds, so three commodities give 1. Empty arrays, 0 and ""
// count as unset.
it.each([
  [undefined, 0],
  [{ commodities: [], fields: [] }, 0],
  [{ commodities: [1, 2, 3], fields: [] }, 1],
  [{ archived: true, name: "test", year: 0, text: "" }, 2],
  [{ commodities: [1], fields: [2], archived: true, range: { from: 1 } }, 4],
])("counts the filters set in %j", (filters, count) => {
  expect(getFilterCount(filters)).toBe(count);
});

it("shows what it is given, and opens the filters", () => {
  const setShowFilterModal = vi.fn();
  const { rerender } = render(
    <Filters filters={{ crops: ["corn"] }} setShowFilterModal={setShowFilterModal} />,
  );
  expect(screen.queryByRole("textbox")).toBeNull();
  expect(screen.queryByText("Sort by")).toBeNull();
  fireEvent.click(screen.getByRole("button", { name: /\(1\)\s*Filter/ }));
  expect(setShowFilterModal).toHaveBeenCalledWith(true);

  // Without `filters` or `setSearch`, the options alone bring out the sort menu. `getBy` queries
  // throw when nothing matches, so they need no `expect`.
  rerender(<Filters sortOptions={[{ label: "Name", value: "name" }]} sortCriteria="name" />);
  screen.getByText("Sort by");
  screen.getByRole("button", { name: "Name" });
});

it("passes on the last search of a burst, redraws in between or not", () => {
  vi.useFakeTimers();
  const setSearch = vi.fn();
  const { rerender } = render(<Filters setSearch={() => {}} />);
  const input = screen.getByRole("textbox");
  const typeAndPause = (text: string) => {
    fireEvent.change(input, { target: { value: text } });
    act(() => {
      vi.advanceTimersByTime(601);
    });
  };
  typeAndPause("nor");
  // The first callback does nothing, so the test passes only if the one given here is called.
  rerender(<Filters setSearch={setSearch} />);
  typeAndPause("north");
  // After 601 ms "north" is still on its way, and the next 500 ms must bring it. An earlier report
  // of "nor" is allowed.
  expect(setSearch).not.toHaveBeenCalledWith("north");
  act(() => {
    vi.advanceTimersByTime(500);
  });
  expect(setSearch).toHaveBeenLastCalledWith("north");
  vi.useRealTimers();
});
