/*
 * Renders the chooser inside an owner that keeps its value, then drives it with simulated clicks
 * and keys. The shared onChange mock records just the new value and the selected flag, and open()
 * resets it before it renders, so each test that starts there counts its own calls.
 */
import { render, screen } from "@testing-library/react";
import userEvent from "@testing-library/user-event";
import { useState } from "react";
import { expect, it, vi } from "vitest";
import { Chooser, type ChooserChoice } from ".";

const { Group, Option } = Chooser;
type Settings = Partial<Parameters<typeof Chooser>[0]>;

const onChange = vi.fn();

/** It keeps the value, as its owner does. */
const Fields = ({ value: startingValue = null, ...settings }: Settings) => {
  const [value, setValue] = useState(startingValue);
  const change = (choice: ChooserChoice) => {
    onChange(choice.value, choice.selected);
    setValue(choice.value ?? null);
  };
  return (
    <Chooser {...settings} label="fields" onChange={change} value={value}>
      <Option value={1}>Home Quarter (rented)</Option>
      <Group label="Creek Bottom">
        <Option value={2}>Both Banks</Option>
        <Option value={3}>Willow Bend</Option>
      </Group>
    </Chooser>
  );
};

/**
 * The click needs a closed chooser, since face() doesn't match an open one.
 */
const open = async (settings: Settings) => {
  onChange.mockReset();
  render(<Fields {...settings} />);
  const user = userEvent.setup();
  await user.click(face());
  return user;
};
/**
 * The menu's own buttons have no expanded state, so this finds the chooser's button whatever it
 * says.
 */
const face = () => screen.getByRole("button", { expanded: false });
const listed = () => screen.queryAllByRole("option").map(({ textContent }) => textContent);

// The value [3, 1] still reads in the order of the list, with 1 before 3.
it.each<[Settings, string]>([
  [{}, "Choose an item..."],
  [{ value: [3, 1] }, "Home Quarter (rented), Willow Bend"],
  [{ value: [3, 1], hideValue: true }, "2 fields"],
  [{ value: [3], hideValue: true }, "1 field"],
  [{ disabled: true }, "No fields"],
  [{ readOnly: true }, "No fields"],
])("says of %j: %s", async (settings, text) => {
  render(<Fields {...settings} />);
  await userEvent.click(screen.getByText(text));
  expect(screen.queryByRole("listbox") === null).toBe(text === "No fields");
});

it("filters, and moves through the groups by key", async () => {
  const user = await open({});
  await user.keyboard("(");
  expect(listed()).toEqual(["Home Quarter (rented)"]);
  await user.click(screen.getByTitle("Clear"));
  expect(listed()).toHaveLength(3);
  // The index goes from -1 to 0, 1 and 2, stays at 2 for the fourth press, and returns to 1, which
  // is "Both Banks".
  await user.keyboard("{ArrowDown}{ArrowDown}{ArrowDown}{ArrowDown}{ArrowUp}{Enter}");
  expect(onChange).toHaveBeenLastCalledWith(2, true);
  expect(screen.queryByRole("listbox")).toBeNull();

  // The press opens the menu and its release reaches the filter, where it must not choose
  // anything.
  await user.keyboard("{Enter}");
  expect(listed()).toHaveLength(3);
  await user.click(screen.getByRole("option", { name: "Both Banks" }));
  expect(onChange).toHaveBeenLastCalledWith(null, false);
  expect(onChange).toHaveBeenCalledTimes(2);
});

it("stays open for several, until a click elsewhere", async () => {
  const user = await open({ multiple: true, value: [] });
  await user.click(screen.getByText("Willow Bend"));
  // No option is focused yet, so Enter takes the first, and its value goes behind the 3.
  await user.keyboard("{Enter}");
  expect(onChange).toHaveBeenLastCalledWith([3, 1], true);
  await user.click(document.body);
  expect(screen.queryByRole("listbox")).toBeNull();
});

it("adds what isn't there", async () => {
  const onAdd = vi.fn();
  const user = await open({ onAdd });
  // Nothing matches this text, so Enter adds it. That closes the menu, and the next one starts
  // with an empty filter.
  await user.keyboard("Orchard{Enter}");
  expect(onAdd).toHaveBeenLastCalledWith("Orchard");
  await user.click(face());
  await user.click(screen.getByText(/Add.new/));
  expect(onAdd).toHaveBeenLastCalledWith("");
});
