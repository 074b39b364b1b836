/*
 * Types, pastes, drops and steps numbers in a rendered NumericInput, then compares the text that
 * remains and the message that is told. Most cases are tables of props, keys and expected text,
 * drawn through a small stateful wrapper. Messages appear as alerts, so a missing alert stands for
 * silence.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import userEvent from "@testing-library/user-event";
import { useState } from "react";
import { expect, test, vi } from "vitest";
import { Form, FormGroup } from "@/components/ro-ru/form";
import { BasicInput } from "./BasicInput";
import { NumericInput, type NumericInputProps } from "./NumericInput";

/**
 * NumericInput always shows the value it is given, so something has to hold the text between keys.
 * Without this state, typed characters would not stay.
 */
const Field = ({ value = "", onChange, ...props }: NumericInputProps) => {
  const [text, setText] = useState(value);
  return (
    <NumericInput
      {...props}
      value={text}
      onChange={(event) => {
        setText(event.target.value);
        onChange?.(event);
      }}
    />
  );
};

const draw = (props: NumericInputProps) => {
  render(<Field {...props} />);
  // The role is "textbox", not "spinbutton", because NumericInput draws a text input for all its
  // kinds.
  return screen.getByRole<HTMLInputElement>("textbox");
};

// Refused keys leave the text as it was. In "12.5{Backspace}34" the point and the 5 are kept out,
// Backspace then takes the 2, and 34 follows the 1: "134". Surplus decimals are cut, not rounded:
// "12.345" becomes "12.34".
test.each<[string, NumericInputProps, string, string]>([
  ["a whole number has no point", { type: "integer" }, "12.", "12"],
  ["nor what would follow it", { type: "integer" }, "12.5", "12"],
  ["until it is changed", { type: "integer" }, "12.5{Backspace}34", "134"],
  ["a float keeps its precision", { maxPrecision: 2 }, "1.234", "1.23"],
  ["a precision may be a text", { maxPrecision: "2" }, "1.234", "1.23"],
  ["a precision of 0 leaves no point", { maxPrecision: 0 }, "1.5", "1"],
  [
    "an impossible precision counts as 15",
    { maxPrecision: 16 },
    "1.1234567890123456",
    "1.123456789012345",
  ],
  ["money has cents", { type: "currency" }, "12.345", "12.34"],
  ["what is begun stays", {}, "-", "-"],
  ["a number may begin with its point", {}, "-.5", "-.5"],
  ["a number may end with its point", {}, "1.", "1."],
  ["a minus stands first and once", {}, "-1-2-", "-12"],
  ["no minus where nothing is negative", { min: 0 }, "-5", "5"],
  ["letters, commas and blanks stay out", {}, "1,0 0a", "100"],
])("typing: %s", async (_case, props, keys, text) => {
  const input = draw(props);
  await userEvent.type(input, keys);
  expect(input.value).toBe(text);
});

test("a whole number says why it takes no fraction, until it is changed", async () => {
  const input = draw({ type: "integer" });
  await userEvent.type(input, "1.5");
  await userEvent.tab();
  expect(screen.getByRole("alert").textContent).toBe("Whole numbers only");
  await userEvent.type(input, "2");
  // The click of type() puts the caret behind the 1, so the 2 makes "12", and this accepted key
  // clears the message.
  expect([input.value, screen.queryByRole("alert")]).toEqual(["12", null]);
});

const digitsOnly = "Only digits and a point, as 1250.50";

// A comma is never kept, but what follows it depends on the digits before. "12," may begin 12,500,
// so the 5 stays and gives "125"; after "0" or "1250" no thousands can follow, so the 5 is refused
// as well. With a firm limit of 100 the 5 would make 125 and is kept out, yet the message is still
// about the comma.
test.each<[string, NumericInputProps, string, string, string | undefined]>([
  ["a comma for a point", {}, "12,5", "125", digitsOnly],
  ["one that separates no thousands", {}, "0,5", "0", digitsOnly],
  ["the same, behind four digits", {}, "1250,5", "1250", digitsOnly],
  ["commas between thousands", { type: "currency" }, "1,250,000.25", "1250000.25", undefined],
  ["a point after the comma", {}, "12,{Backspace}2.5", "12.5", undefined],
  ["an exponent", {}, "1e3", "1", digitsOnly],
  ["a letter", {}, "1w", "1", digitsOnly],
  ["a letter, and a digit after it", {}, "1w2", "12", undefined],
  ["too many decimals", { maxPrecision: 2 }, "1.234", "1.23", "No more than 2 decimals"],
  ["a minus", { min: 0 }, "-", "", "Type this without a minus"],
  ["what exceeds a firm limit", { hasFirmMax: true, max: 100 }, "101", "10", "No more than 100"],
  ["a comma before what exceeds it", { hasFirmMax: true, max: 100 }, "12,5", "12", digitsOnly],
  ["blanks", {}, "1 000", "1000", undefined],
])("says what it refuses: %s", async (_case, props, keys, text, message) => {
  const input = draw(props);
  await userEvent.type(input, keys);
  await userEvent.tab();
  // The optional chaining gives undefined without an alert, which is what the silent rows expect.
  expect([input.value, screen.queryByRole("alert")?.textContent]).toEqual([text, message]);
});

test("digits that come much later are a number of their own", async () => {
  const input = draw({ type: "integer" });
  await userEvent.type(input, ".5");
  // The 5 counts as the fraction behind the refused point, so neither character is kept.
  expect(input.value).toBe("");
  const now = Date.now();
  // Moves the clock by three seconds instead of waiting, so that the next 5 no longer belongs to
  // the refused point.
  vi.spyOn(Date, "now").mockReturnValue(now + 3000);
  await userEvent.keyboard("5");
  vi.restoreAllMocks();
  expect([input.value, screen.queryByRole("alert")]).toEqual(["5", null]);
});

test("a comma that nothing follows is told after a pause, and then all keys are offered", async () => {
  const input = draw({});
  await userEvent.type(input, "12,");
  // Silent at first, since the comma may still turn out to separate thousands.
  expect(screen.queryByRole("alert")).toBeNull();
  expect((await screen.findByRole("alert")).textContent).toBe(digitsOnly);
  // The text keyboard offers a point on phones whose decimal keyboard has none.
  expect(input.inputMode).toBe("text");
  await userEvent.type(input, ".5");
  expect([input.value, screen.queryByRole("alert")]).toEqual(["12.5", null]);
});

test("a character that can't be kept out beforehand is taken out again", async () => {
  const input = draw({ value: "12" });
  // The events are sent by hand to pass over the steps in which a character could be stopped
  // beforehand. React's onFocus listens to focusin.
  fireEvent(input, new FocusEvent("focusin", { bubbles: true }));
  input.setRangeText("x", 2, 2, "end");
  // The caret stands at 3 and data is one character long, so the handler cuts from 2 to 3 and
  // "12x" becomes "12" again.
  fireEvent(input, new InputEvent("input", { bubbles: true, data: "x" }));
  // What the browser reports when the field is left.
  fireEvent(input, new Event("change", { bubbles: true }));
  expect([input.value, screen.getByRole("alert").textContent]).toEqual(["12", digitsOnly]);
});

test("the row tells what was refused in the place of its own message", async () => {
  render(
    <FormGroup label="Price" error="Required">
      <Field type="currency" />
    </FormGroup>,
  );
  const input = screen.getByLabelText("Price");
  await userEvent.click(input);
  await userEvent.paste("$1,250.50");
  const message = screen.getByRole("alert");
  // getByRole throws if there are two alerts, so the refusal must have replaced "Required" and not
  // joined it.
  expect(message.textContent).toBe(digitsOnly);
  expect(input.getAttribute("aria-describedby")).toBe(message.id);
  await userEvent.type(input, "5");
  expect(screen.getByRole("alert").textContent).toBe("Required");
});

// A pasted text is taken whole or not at all, apart from blanks, which are dropped. Typing "1.123"
// as money would keep "1.12", while pasting it leaves the field empty.
test.each<[string, NumericInputProps, string, string]>([
  ["blanks between thousands go", {}, "1 000", "1000"],
  ["a no-break space too", { type: "currency" }, "12\u00a0500.50", "12500.50"],
  ["separators are refused", {}, "1,000", ""],
  ["so are signs", { type: "currency" }, "$5", ""],
  ["fractions of a whole number", { type: "integer" }, "12.5", ""],
  ["fractions of a cent", { type: "currency" }, "1.123", ""],
  ["negative money", { type: "currency" }, "-0.23", "-0.23"],
  ["what is out of bounds", { max: 10 }, "11", ""],
])("pasting: %s", async (_case, props, pasted, text) => {
  const onPaste = vi.fn();
  const input = draw({ ...props, onPaste });
  await userEvent.click(input);
  await userEvent.paste(pasted);
  expect(input.value).toBe(text);
  // The caller's handler runs for refused texts too.
  expect(onPaste).toHaveBeenCalledOnce();

  await userEvent.tab();
  // Compared as numbers because leaving the field tidies the text: "12500.50" becomes "12500.5".
  expect(Number(input.value)).toBe(Number(text));
});

test("a dropped text is refused as a pasted one is", () => {
  const input = draw({});
  // The event inserts nothing here; the result tells whether it was let through, with false for a
  // cancelled drop.
  const drop = (data: string) =>
    fireEvent(
      input,
      new InputEvent("beforeinput", { cancelable: true, data, inputType: "insertFromDrop" }),
    );
  expect([drop("1,000"), drop("1000")]).toEqual([false, true]);
});

test("the selected part is replaced", async () => {
  const input = draw({ value: "1.25", maxPrecision: 2 });
  // Selects "25". The text already has its two decimals, so the 3 fits only if the selection is
  // taken away before counting.
  await userEvent.type(input, "3", { initialSelectionStart: 2, initialSelectionEnd: 4 });
  expect(input.value).toBe("1.3");
  // Putting a point in place of the 1 would give "..3", so the text stays.
  await userEvent.type(input, ".", { initialSelectionStart: 0, initialSelectionEnd: 1 });
  expect(input.value).toBe("1.3");
});

// In binary fractions 0.1 + 0.2 gives 0.30000000000000004, so the result must be brought back to
// the decimals in play. An empty field counts as 0, and the step from 0 to -1 passes although min
// is 0.
test.each<[string, number, string, string]>([
  ["0.1", 0.2, "{ArrowUp}", "0.3"],
  ["1.5", 0.0025, "{ArrowDown}", "1.4975"],
  ["", 0.01, "{ArrowUp}", "0.01"],
  ["0", 1, "{ArrowDown}", "-1"],
  ["5.", 1, "{ArrowUp}", "6"],
])("from %o a step of %s on %s gives %s", async (value, step, key, text) => {
  const calls: string[] = [];
  const input = draw({
    value,
    step,
    min: 0,
    onKeyDown: () => calls.push("key"),
    onChange: (event) => calls.push(event.target.value),
  });
  await userEvent.type(input, key);
  expect(input.value).toBe(text);
  // The caller's key handler comes first, then a single change with the finished text.
  expect(calls).toEqual(["key", text]);
});

test("a read-only number keeps its text", async () => {
  const change = vi.fn();
  const input = draw({ value: "0.50", step: 1, readOnly: true, onChange: change });
  await userEvent.type(input, "{ArrowUp}7");
  await userEvent.tab();
  // Neither the arrow nor the 7 has an effect, and leaving doesn't shorten the text to "0.5"
  // either.
  expect(input.value).toBe("0.50");
  expect(change).not.toHaveBeenCalled();
});

test.each(["-", "."])("an arrow leaves a lone %s", async (begun) => {
  const onKeyDown = vi.fn();
  const input = draw({ step: 1, onKeyDown });
  await userEvent.type(input, begun);
  // Typing the first character has called the handler already, so the count starts anew for the
  // arrow.
  onKeyDown.mockClear();
  await userEvent.keyboard("{ArrowUp}");
  expect(onKeyDown).toHaveBeenCalledOnce();
  expect(input.value).toBe(begun);
});

test.each([
  ["5.", "5"],
  ["0.50", "0.5"],
  [".5", "0.5"],
  ["007", "7"],
  ["-0", "0"],
  ["-", ""],
  [".", ""],
])("leaving the field tidies %s", async (typed, text) => {
  const calls: string[] = [];
  const input = draw({ onBlur: () => calls.push("blur") });
  await userEvent.type(input, typed);
  await userEvent.tab();
  expect(input.value).toBe(text);
  // Tidying must not make the caller's blur handler run twice.
  expect(calls).toEqual(["blur"]);
});

test("Enter doesn't submit, and the row's error shows", async () => {
  const submit = vi.fn();
  render(
    <Form onSubmit={submit}>
      <FormGroup label="Price" error="Required">
        <Field type="currency" />
      </FormGroup>
    </Form>,
  );
  const input = screen.getByLabelText("Price");
  await userEvent.type(input, "5{Enter}");
  // A form with a single text field would otherwise submit on Enter.
  expect(submit).not.toHaveBeenCalled();
  // No key was refused, so this mark comes from the row's error.
  expect(input.getAttribute("aria-invalid")).toBe("true");
  expect(screen.getByText("$")).toBeTruthy();
});

test("a screen may keep a key out, and draw the field without a border", async () => {
  const input = draw({
    render: BasicInput,
    // With the default bounds a minus would be accepted, so its absence shows that the caller's
    // handler is respected.
    onKeyPress: (event) => event.key === "-" && event.preventDefault(),
  });
  await userEvent.type(input, "-5");
  expect(input.value).toBe("5");
  expect(input.closest(".gzui-input-compat")).toBeNull();
});
