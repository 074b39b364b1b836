/*
 * Tests the pickers by what a user does and sees: typing, clicking, and the names of the buttons.
 * Callbacks are mocks whose calls are compared, often with their exact number. Two of the search
 * tests run on fake timers to measure the pause to the millisecond; the others use real time.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import userEvent from "@testing-library/user-event";
import { afterEach, describe, expect, test, vi } from "vitest";
import { FormGroup } from "@/components/ro-ru/form";
import { Chooser, Search, SegmentedControl, YearPicker } from "./index";

describe("search", () => {
  // Runs after a failed test too. The last search test needs real timers, as `userEvent` waits
  // between its steps.
  afterEach(() => vi.useRealTimers());

  // Sets the whole text in one event, which needs no timers of its own.
  const type = (value: string) =>
    fireEvent.change(screen.getByRole("textbox"), { target: { value } });
  // Within `act`, updates that a timer causes are drawn before the next check.
  const wait = (time: number) => act(() => vi.advanceTimersByTime(time));

  test("a pause in typing reports the text once, to the newest listener", () => {
    // `Date` is replaced as well, so that the clock moves along with the timeouts.
    vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout", "Date"] });
    const [first, second] = [vi.fn(), vi.fn()];
    const { rerender } = render(<Search value="co" onChange={first} />);
    wait(1000);
    type("cor");
    // One millisecond short of the default pause of 600. The next change starts the pause anew, so
    // 1198 ms after "cor" still nothing is reported.
    wait(599);
    type("corn");
    // The new `value` is ignored because it only gives the text to start with; the waiting report
    // goes to the new listener.
    rerender(<Search value="ignored" onChange={second} />);
    wait(599);
    expect(second).not.toHaveBeenCalled();
    wait(1);
    expect(second).toHaveBeenCalledExactlyOnceWith("corn");
    expect(first).not.toHaveBeenCalled();
  });

  test("clearing reports at once and again after the pause", () => {
    vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout", "Date"] });
    const change = vi.fn();
    render(<Search value="corn" onChange={change} tooltip="By name" />);
    expect(screen.queryByLabelText(/^Help/)).toBeNull();
    fireEvent.click(screen.getByRole("button", { name: "clear search" }));
    // Clearing calls `onChange` directly, but also goes through the usual change, whose pause ends
    // with the second report below.
    expect(change.mock.calls).toEqual([[""]]);
    wait(600);
    expect(change.mock.calls).toEqual([[""], [""]]);
    expect(screen.getByLabelText("Help: By name")).toBeTruthy();
  });

  test("Enter and the glyph submit the text", async () => {
    const submit = vi.fn();
    render(<Search value="corn" onChange={() => {}} onSubmit={submit} />);
    await userEvent.type(screen.getByRole("textbox"), "{Enter}");
    await userEvent.click(screen.getByRole("button", { name: "Search" }));
    // One call from Enter in the field, one from the glyph, which is the form's submit button.
    expect(submit.mock.calls).toEqual([["corn"], ["corn"]]);
  });
});

test("a segment reports itself, the active one too", async () => {
  const choose = vi.fn();
  const options = [
    { label: "Open", optionValue: "open" },
    { label: "Closed", optionValue: "closed" },
  ];
  render(<SegmentedControl onChange={choose} options={options} value="open" />);
  await userEvent.click(screen.getByRole("button", { name: "Open", pressed: true }));
  // The control doesn't compare the pressed value with the current one before it reports.
  expect(choose).toHaveBeenCalledExactlyOnceWith("open");
});

test("a year is stepped to or picked, within those offered", async () => {
  const change = vi.fn();
  const years = [2020, 2019, 2018];
  const picker = { years, onChange: change, disabledYears: new Set([2018]) };
  const { rerender } = render(<YearPicker {...picker} year={2020} />);
  // 2020 + 1 is not among the years offered, so the step is dropped.
  await userEvent.click(screen.getByRole("button", { name: "Next year" }));
  expect(change).not.toHaveBeenCalled();
  await userEvent.click(screen.getByRole("button", { name: "Previous year" }));
  expect(change).toHaveBeenLastCalledWith(2019);

  // Without a year it shows the page's, which it has changed.
  rerender(<YearPicker {...picker} />);
  // The middle button is named by the year it shows, and opens the list.
  await userEvent.click(screen.getByRole("button", { name: "2019" }));
  const marked = screen.getByRole("button", { name: "2018" });
  expect(marked.className).toContain("disabled");
  await userEvent.click(marked);
  expect(change).toHaveBeenLastCalledWith(2018);
  // One is the middle button, the other the entry in the list, which stays open after a pick.
  expect(screen.getAllByRole("button", { name: "2018" })).toHaveLength(2);

  await userEvent.click(document.body);
  expect(screen.getAllByRole("button", { name: "2018" })).toHaveLength(1);
});

test("a chooser is searched and chosen from under its row's name", async () => {
  const choose = vi.fn();
  const options = [
    { label: "Corn", value: 1 },
    { label: "Soybeans", value: 2 },
  ];
  render(
    <FormGroup label="Crop">
      <Chooser options={options} onChange={choose} hideIndicator />
    </FormGroup>,
  );
  await userEvent.type(screen.getByLabelText("Crop"), "soy{Enter}");
  // Only the first argument is compared, since react-select passes details of the action as a
  // second.
  expect(choose.mock.calls[0]?.[0]).toEqual(options[1]);
});

test("a choice doesn't seem to be missing while its options load", () => {
  // The options are empty in both drawings; `isLoading` alone makes the difference.
  const props = { options: [], placeholder: "Choose field" };
  const { rerender } = render(<Chooser {...props} isLoading />);
  expect(screen.queryByText("Choose field")).toBeNull();
  expect(screen.getByText("Loading...")).toBeTruthy();
  rerender(<Chooser {...props} />);
  expect(screen.getByText("Choose field")).toBeTruthy();
});
