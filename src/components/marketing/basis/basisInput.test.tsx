/*
 * Types, pastes and chooses signs in a BasisInput whose form hands each reported value back, as a
 * real owner would. The checks read both sides: the text in the field, which has no sign, and the
 * last reported value, which carries it.
 */
import { renderScreen } from "@test/render";
import { screen } from "@testing-library/react";
import { useState } from "react";
import { expect, it, vi } from "vitest";
import { BasisInput } from "./BasisInput";

interface FormProps {
  first: number | string | null;
  onReport: (value: string) => void;
}

/**
 * Starts with a number or null, but holds a text after the first report, so both kinds of value
 * pass through the input.
 */
const Form = ({ first, onReport }: FormProps) => {
  const [value, setValue] = useState(first);
  const change = ({ target }: { target: { value: string } }) => {
    onReport(target.value);
    setValue(target.value);
  };
  return <BasisInput onChange={change} value={value} />;
};

const draw = async (first: FormProps["first"]) => {
  const reported = vi.fn();
  const { user } = renderScreen(<Form first={first} onReport={reported} />);
  const input = await screen.findByPlaceholderText<HTMLInputElement>("0.00");
  // Needs the list closed, as it looks for the button that isn't expanded. Choosing closes the
  // list, so it can be called again.
  const choose = async (sign: string) => {
    await user.click(screen.getByRole("button", { expanded: false }));
    await user.click(screen.getByText(sign));
  };
  return { choose, input, reported, user };
};

it("shows the sign beside the amount, and reports both together", async () => {
  const { choose, input, reported, user } = await draw(-0.25);
  expect(input.value).toBe("0.25");
  await choose("Positive basis");
  expect(reported).toHaveBeenLastCalledWith("0.25");
  await choose("Negative basis");
  await user.type(input, "-7");
  // A third decimal and a minus can't be typed.
  expect(reported).toHaveBeenLastCalledWith("-0.25");
  await user.clear(input);
  expect(reported).toHaveBeenLastCalledWith("");
  // The emptied field has no sign to read, so the minus comes from the sign chosen last.
  await user.type(input, ".5");
  expect(reported).toHaveBeenLastCalledWith("-.5");
});

it("keeps a chosen sign for what is typed next", async () => {
  const { choose, input, reported, user } = await draw(null);
  await choose("Positive basis");
  // With no amount there is nothing to report yet; the sign is only remembered.
  expect(reported).not.toHaveBeenCalled();
  await user.type(input, "0.2");
  expect(reported).toHaveBeenLastCalledWith("0.2");
});

it("never goes below nothing by the arrow keys, and takes a pasted sign apart", async () => {
  const { input, reported, user } = await draw(0.01);
  // The first press goes from 0.01 to 0, and the second would give -0.01, which is turned into
  // "0".
  await user.type(input, "{ArrowDown}{ArrowDown}");
  expect(input.value).toBe("0");
  await user.clear(input);
  await user.paste("-0.5");
  expect(reported).toHaveBeenLastCalledWith("-0.5");
  expect(input.value).toBe("0.5");
});
