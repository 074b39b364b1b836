/*
 * Drives AutoComplete as a user would, by mouse and keyboard, and checks what it lists, highlights
 * and reports. Crop keeps the value in state as a real owner does, so a choice comes back to the
 * input as its new value. The spies record the calls, and are reset before each test because the
 * tests share them.
 */
import { render, screen } from "@testing-library/react";
import userEvent from "@testing-library/user-event";
import { useState } from "react";
import { beforeEach, expect, it, vi } from "vitest";
import { AutoComplete } from ".";

const options = ["corn", "soybeans", "oats"].map((name, id) => ({ id, name }));
const onSelect = vi.fn();
const onCreate = vi.fn();

const Crop = ({ canCreate = true }: { canCreate?: boolean }) => {
  const [value, setValue] = useState("oats");
  // The empty text means that the user has emptied the input, and it empties the value too.
  const select = (option: { name: string } | "") => {
    onSelect(option);
    setValue(option ? option.name : "");
  };
  return (
    <AutoComplete
      onCreate={canCreate ? onCreate : undefined}
      onSelect={select}
      options={options}
      value={value}
    />
  );
};

const input = () => screen.getByRole<HTMLInputElement>("combobox");
const listed = () => screen.queryAllByRole("option").map(({ textContent }) => textContent);
const highlighted = () => document.querySelector(".highlighted")?.textContent;

beforeEach(() => {
  onSelect.mockReset();
  onCreate.mockReset();
});

it("opens on the value, and finds by letters in their order", async () => {
  render(<Crop />);
  const user = userEvent.setup();
  await user.click(input());
  await user.keyboard("{ArrowDown}");
  // The first ArrowDown only opens the list, on the current value, and doesn't move the highlight.
  expect(highlighted()).toBe("oats");
  await user.keyboard("cn");
  // The click selected the old text, so typing replaces it. Of the three options only corn has a c
  // with an n after it.
  expect(listed()).toEqual(["corn", '+ "cn"']);
  await user.keyboard("{Enter}");
  expect(onSelect).toHaveBeenLastCalledWith(options[0]);
  expect([input().value, input().getAttribute("aria-expanded")]).toEqual(["corn", "false"]);
});

it("creates a name that no option has", async () => {
  render(<Crop />);
  const user = userEvent.setup();
  await user.click(input());
  await user.keyboard("Corn");
  // Case is ignored when names are compared, so "Corn" is already known and can't be created.
  expect(listed()).toEqual(["corn"]);
  await user.keyboard("{Backspace}{ArrowDown}{ArrowDown}");
  // The list holds corn at 0 and the new name at 1, so the second ArrowDown stays at 1.
  expect(highlighted()).toBe('+ "Cor"');
  await user.keyboard("{Enter}");
  expect(onCreate).toHaveBeenCalledExactlyOnceWith("Cor");
  // Crop doesn't change its value on create, so the input falls back to it.
  expect(input().value).toBe("oats");
});

it("reports an emptied input when it is left, but not beside a choice", async () => {
  render(<Crop canCreate={false} />);
  const user = userEvent.setup();
  await user.clear(input());
  await user.click(screen.getByRole("option", { name: "soybeans" }));
  // The press on the option ends the typing before the blur comes, so no empty text is reported.
  expect(onSelect.mock.calls).toEqual([[options[1]]]);

  await user.clear(input());
  await user.tab();
  expect(onSelect.mock.calls).toEqual([[options[1]], [""]]);
  expect(input().value).toBe("");
});

it("takes a name that was typed when the input is left", async () => {
  render(<Crop />);
  const user = userEvent.setup();
  await user.clear(input());
  await user.keyboard("Rye{Tab}");
  // Tab and the blur after it both leave the input, but the first has already dropped the typed
  // text.
  expect(onCreate).toHaveBeenCalledExactlyOnceWith("Rye");
  await user.clear(input());
  await user.keyboard("Corn");
  await user.click(document.body);
  expect(onSelect).toHaveBeenLastCalledWith(options[0]);
  await user.clear(input());
  await user.keyboard("Rice{Escape}");
  // Escape drops "Rice", so the count stays at the one call for "Rye".
  expect(onCreate).toHaveBeenCalledOnce();
});
