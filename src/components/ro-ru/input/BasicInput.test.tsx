/*
 * Checks the plain input and its bordered form in a rendered page: which value wins, the wheel,
 * the selection, and a rate selector used as suffix.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import userEvent from "@testing-library/user-event";
import { useState } from "react";
import { expect, test } from "vitest";
import { type AmountRate, BasicInput, Input, RateSelector } from "./index";

const text = () => screen.getByRole<HTMLInputElement>("textbox").value;

test("only a controlled input follows its value", () => {
  const { rerender } = render(<BasicInput controlled value="first" />);
  rerender(<BasicInput controlled value="second" />);
  expect(text()).toBe("second");

  // A new key mounts a fresh input. Its starting text is kept in state from the first render, so
  // "second" has no effect.
  rerender(<BasicInput key="free" value="first" />);
  rerender(<BasicInput key="free" value="second" />);
  expect(text()).toBe("first");

  rerender(<BasicInput key="zero" value={0} />);
  // An uncontrolled 0 is falsy and gives way to defaultValue, which is absent here, so the field
  // starts empty.
  expect(text()).toBe("");
});

test("the wheel doesn't change a number", () => {
  render(<Input type="number" defaultValue={5} />);
  // fireEvent returns false when a listener has cancelled the event.
  expect(fireEvent.wheel(screen.getByRole("spinbutton"))).toBe(false);
});

test("the text is selected when asked", () => {
  const { rerender } = render(<BasicInput value="Corn" />);
  const input = screen.getByRole<HTMLInputElement>("textbox");
  // Equal ends mean that nothing is selected, so the next check can't pass by chance.
  expect(input.selectionEnd).toBe(input.selectionStart);
  rerender(<BasicInput value="Corn" isSelected />);
  expect([input.selectionStart, input.selectionEnd]).toEqual([0, 4]);
});

const LandValue = () => {
  const [rate, setRate] = useState<AmountRate>("TOTAL");
  return <Input prefix="$" suffix={<RateSelector onClick={setRate} selected={rate} />} />;
};

test("a rate is chosen behind the amount", async () => {
  render(<LandValue />);
  await userEvent.click(screen.getByRole("button", { name: "total" }));
  await userEvent.click(screen.getByRole("button", { name: "per acre" }));
  expect(screen.getByRole("button", { name: "per acre" })).toBeTruthy();
  // Once a rate is chosen, the other one is no longer offered.
  expect(screen.queryByRole("button", { name: "total" })).toBeNull();
});
