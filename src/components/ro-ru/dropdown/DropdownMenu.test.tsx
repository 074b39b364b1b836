/*
 * Checks that `DropdownMenu` reports changed choices and takes its label from the value it is
 * given.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { DropdownMenu } from "./DropdownMenu";

const options = [
  { id: "one", name: "One" },
  { id: "two", name: "Two" },
];

it("shows the current choice and reports a new one only", () => {
  const onChange = vi.fn();
  const menu = (value: string) => (
    <DropdownMenu
      options={options}
      value={value}
      onChange={onChange}
      labelKey="name"
      valueKey="id"
    />
  );
  const { rerender } = render(menu("one"));
  // The trigger is the first button; the row is the last match, because the trigger may show the
  // same text.
  const pick = (text: string) => {
    fireEvent.click(screen.getAllByRole("button")[0] as HTMLElement);
    fireEvent.click(screen.getAllByText(text).at(-1) as HTMLElement);
  };

  pick("One");
  expect(onChange).not.toHaveBeenCalled();
  pick("Two");
  expect(onChange.mock.calls).toEqual([["two"]]);

  // The menu keeps no choice itself, so the new value must come from outside.
  rerender(menu("two"));
  expect(screen.getByRole("button").textContent).toBe("Two");
  rerender(menu("three"));
  expect(screen.getByRole("button").textContent).toBe("");
});
