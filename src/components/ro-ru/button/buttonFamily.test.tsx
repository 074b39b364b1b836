/*
 * Checks what users of the button family see and which callbacks they trigger, by rendering the
 * components and clicking through the page. Elements are mostly found by role and accessible name,
 * so the labels for screen readers are tested along the way. The cases centre on edges: empty
 * selections, a label of 0, and options without a handler.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import { describe, expect, it, vi } from "vitest";
import { BulkActions } from "./BulkActions";
import { FilterButton } from "./FilterButton";
import { GroupedButtons } from "./GroupedButtons";
import { PopoverButton } from "./PopoverButton";

// A missing count must read like 0, and 1 must give the singular. No space follows the bracket
// because the gap is a margin.
it.each([
  [undefined, "Filters"],
  [0, "Filters"],
  [1, "(1)Filter"],
  [3, "(3)Filters"],
])("counts %s filters as %s", (filterCount, text) => {
  render(<FilterButton filterCount={filterCount} />);
  expect(screen.getByRole("button").textContent).toBe(text);
});

describe("BulkActions", () => {
  // Empty markup means that not even a wrapper is left behind to take up room.
  it("shows nothing for an empty selection", () => {
    const { container } = render(
      <BulkActions selection={new Set()} selectionStatus="0 fields" options={[]} />,
    );
    expect(container.innerHTML).toBe("");
  });

  it("runs the action of the delete button", () => {
    const action = vi.fn();
    render(
      <BulkActions
        selection={new Set([1, 2])}
        selectionStatus="2 fields"
        options={[]}
        danger={{ action }}
      />,
    );
    // The accessible name has to include the selection status, so the button says what it will
    // delete.
    fireEvent.click(screen.getByRole("button", { name: "Delete 2 fields" }));
    expect(action).toHaveBeenCalledOnce();
  });
});

describe("PopoverButton", () => {
  it("prefers an option's own action to the menu's", () => {
    const onSelect = vi.fn();
    const onOwnSelect = vi.fn();
    // "Edit" has its own action and "Copy" has none, so one menu covers both paths.
    const options = [{ label: "Edit", onSelect: onOwnSelect }, { label: "Copy" }];
    render(<PopoverButton options={options} onSelect={onSelect} />);
    for (const { label } of options) {
      fireEvent.click(screen.getByRole("button", { name: "More options" }));
      fireEvent.click(screen.getByText(label));
    }
    expect(onOwnSelect).toHaveBeenCalledOnce();
    // Comparing the whole call list shows that "Copy" was reported once, with the event as second
    // argument, and "Edit" not at all.
    expect(onSelect.mock.calls).toEqual([[options[1], expect.anything()]]);
  });

  it("fails on an option that nobody handles", () => {
    const failures: string[] = [];
    // An error thrown in a React event handler does not reach the code that fired the click; it
    // arrives as an error event on the window. Preventing the default keeps it out of the test's
    // output.
    const listen = (event: ErrorEvent) => {
      event.preventDefault();
      failures.push(event.message);
    };
    window.addEventListener("error", listen);
    render(<PopoverButton options={[{ label: "Edit" }]} />);
    fireEvent.click(screen.getByRole("button", { name: "More options" }));
    fireEvent.click(screen.getByText("Edit"));
    // Removed before the assertion, so a failing check does not leave the listener to later tests.
    window.removeEventListener("error", listen);
    // The message may arrive with a prefix such as "Uncaught Error:", so a part of it is enough.
    expect(failures.join()).toContain(
      "An onSelect prop is expected on either the option or the popover. Neither was provided.",
    );
  });
});

it("describes and reports the choice of grouped buttons", () => {
  const onClick = vi.fn();
  // The label 0 would vanish under a plain truth check, and the second option has nothing but a
  // symbol to show.
  const options = [
    { id: 1, label: 0, name: "BU/AC" },
    { id: 2, symbol: "t" },
  ];
  render(
    <GroupedButtons options={options} selected={options[0]} hasDescription onClick={onClick} />,
  );
  expect(screen.getByText("Bu/ac")).toBeTruthy();
  // The query throws on more than one match, so this also proves that a single button is pressed.
  expect(screen.getByRole("button", { pressed: true }).textContent).toBe("0");
  fireEvent.click(screen.getByText("t"));
  expect(onClick).toHaveBeenCalledWith(options[1]);
});
