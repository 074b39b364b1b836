/*
 * Drives the form, its rows and its buttons as a user does, by typing, tabbing and clicking, and
 * checks what the page then shows and which handlers ran. The small forms between the tests hold
 * the state that a screen would hold, so a test sees values travel from a control through the form
 * to the save handler. Tests about numbers in doubt depend on real time: a press soon after
 * another counts as its double click, so they wait between presses.
 */
import { setWidth } from "@test/matchMedia";
import { fireEvent, render, screen } from "@testing-library/react";
import userEvent from "@testing-library/user-event";
import { useState } from "react";
import { createPortal } from "react-dom";
import { useForm } from "react-hook-form";
import { expect, test, vi } from "vitest";
import { object, string } from "yup";
import { Button } from "@/components/ro-ru/button";
import { Select } from "@/components/ro-ru/choice";
import { Input, NumericInput } from "@/components/ro-ru/input";
import { Chooser } from "@/components/ro-ru/picker";
import {
  ClearAllFormGroup,
  ControlledFormGroup,
  demandValue,
  Form,
  FormDemand,
  FormGroup,
  FormProvider,
  SaveButton,
} from "./index";

const styleOf = (element: Element) => getComputedStyle(element);

// One array takes both reports, so the comparison proves their order as well as their content. A
// single letter is typed because each further key would add another pair.
test("a change is reported by the input, then by the form", async () => {
  const calls: unknown[] = [];
  render(
    <Form onChange={(_event, change) => calls.push(["form", change])}>
      <Input name="bin" onChange={(_event, change) => calls.push(["input", change])} />
    </Form>,
  );
  await userEvent.type(screen.getByRole("textbox"), "A");
  expect(calls).toEqual([
    ["input", { bin: "A" }],
    ["form", { bin: "A" }],
  ]);
});

// React passes events from a portal up the component tree, so the outer form's handler does hear
// the inner submit. It must compare DOM positions to tell that the event isn't its own, which is
// why the dialog hangs on the body.
test("a form in a dialog doesn't submit the form that opened it", () => {
  const submitOuter = vi.fn();
  const submitInner = vi.fn();
  const dialog = document.body.appendChild(document.createElement("div"));
  render(
    <Form onSubmit={submitOuter}>
      {createPortal(<Form aria-label="inner" onSubmit={submitInner} />, dialog)}
    </Form>,
  );
  // `fireEvent` returns false when the default was prevented: the inner form has stopped the
  // browser from sending it.
  expect(fireEvent.submit(screen.getByRole("form", { name: "inner" }))).toBe(false);
  expect(submitInner).toHaveBeenCalledOnce();
  expect(submitOuter).not.toHaveBeenCalled();
});

test("rows flow down the first column, then the second, and in one on a phone", () => {
  setWidth(1280);
  const rows = [1, 2, 3, 4, 5].map((row) => <FormGroup key={row}>{row}</FormGroup>);
  const { container } = render(
    <Form layout="flow-vertical">
      {rows}
      {false}
    </Form>,
  );
  // Five rows in two columns make three in the first and two in the second, hence three grid rows.
  const form = container.querySelector("form")!;
  expect(styleOf(form).gridTemplateRows).toBe("repeat(3, auto)");
  // The form stays mounted while the width changes, so it has to follow the resize event and not
  // just its first render.
  setWidth(1000);
  fireEvent(window, new Event("resize"));
  expect(styleOf(form).gridAutoFlow).not.toBe("column");
});

// The label goes to the first control that has none. The second input turns the row's error off
// for itself, so it keeps the thin border and gets no description.
test("a row names its control, and tells it of the error", () => {
  render(
    <FormGroup label="Name" error="Required">
      <Input />
      <Input hasError={false} aria-label="free" />
    </FormGroup>,
  );
  const [wrong, free] = [screen.getByLabelText("Name"), screen.getByLabelText("free")];
  expect(screen.getByRole("alert").textContent).toBe("Required");
  expect(wrong.getAttribute("aria-invalid")).toBe("true");
  expect(screen.getAllByRole("textbox", { description: "Required" })).toEqual([wrong]);
  expect(styleOf(wrong.closest(".gzui-input-compat")!).borderWidth).toBe("2px");
  expect(styleOf(free.closest(".gzui-input-compat")!).borderWidth).toBe("1px");
});

test.each([
  ["select", <Select key="select" />],
  ["chooser", <Chooser key="chooser" options={[]} />],
])("a %s is told of the error as well", (_kind, control) => {
  render(
    <FormGroup label="Crop" error="Required">
      {control}
    </FormGroup>,
  );
  // The description is matched at its start only, which leaves room for words that a control adds
  // of its own.
  const wrong = screen.getByRole("combobox", { name: "Crop", description: /^Required/ });
  expect(wrong.getAttribute("aria-invalid")).toBe("true");
});

test("a button that is off says to a press what the form lacks", async () => {
  const save = vi.fn();
  // The name comes from outside and not from the input: "" gives the row an obstacle and turns the
  // button off, "North" lifts both at once.
  const draw = (name: string) => (
    <FormDemand>
      <Form>
        <FormGroup label="Name" obstacle={demandValue("Name", name)}>
          <Input />
        </FormGroup>
        <SaveButton isIncomplete={!name} onClick={save}>
          Save
        </SaveButton>
      </Form>
    </FormDemand>
  );
  const { rerender } = render(draw(""));
  const button = screen.getByRole("button", { name: "Save" });
  // The button is off through `aria-disabled`, not `disabled`, or the Tab key would pass it by and
  // nobody could ask it what is missing.
  expect(button).toHaveProperty("ariaDisabled", "true");
  expect(screen.queryByRole("alert")).toBeNull();
  // By key it must be reached first.
  await userEvent.tab();
  await userEvent.tab();
  // The first Tab lands in the input, the second on the button. Enter then makes the demand, which
  // brings up the row's obstacle as an alert and moves the focus back to the input.
  await userEvent.keyboard("{Enter}");
  expect(screen.getByRole("alert").textContent).toBe("Name is a required field");
  expect(document.activeElement).toBe(screen.getByLabelText("Name"));

  rerender(draw("North"));
  expect(screen.queryByRole("alert")).toBeNull();
  await userEvent.click(button);
  expect(save).toHaveBeenCalledOnce();
});

/** Longer than a double click takes. */
const pause = () => new Promise((resolve) => setTimeout(resolve, 550));

/**
 * The price lives here, so a rerender with other props keeps what was typed. `isIncomplete` is
 * passed on only when it is true, since a plain `Button` has no such prop.
 */
const PriceForm = ({
  isIncomplete,
  save,
  button: SubmitButton = SaveButton,
}: {
  button?: typeof SaveButton | typeof Button;
  isIncomplete?: boolean;
  save: (price: string) => void;
}) => {
  const [price, setPrice] = useState("");
  return (
    <Form onSubmit={() => save(price)}>
      <FormGroup label="Price">
        <NumericInput onChange={({ target }) => setPrice(target.value)} value={price} />
      </FormGroup>
      <SubmitButton {...(isIncomplete && { isIncomplete })} type="submit">
        Save
      </SubmitButton>
    </Form>
  );
};

// Both buttons are tried because the doubt is caught in two places: `SaveButton` stops the click
// before it submits, while with any other button the form's own submit handler does it.
test.each([
  ["a form's own button", SaveButton],
  ["any other", Button],
])("digits behind a refused comma are read once more before %s saves them", async (_, type) => {
  const save = vi.fn();
  render(<PriceForm button={type} save={save} />);
  const input = screen.getByLabelText("Price");
  const button = screen.getByRole("button", { name: "Save" });
  await userEvent.type(input, "4,85");
  // The comma of "4,85" is refused and 485 is left, a hundred times what may have been meant. The
  // first press therefore leads back to the input and saves nothing.
  await userEvent.click(button);
  expect(document.activeElement).toBe(input);
  // The second click of a double click.
  await userEvent.click(button);
  expect(save).not.toHaveBeenCalled();
  expect(screen.getByRole("alert").textContent).toMatch(/^Only digits/);
  await pause();
  await userEvent.click(button);
  expect(save).toHaveBeenLastCalledWith("485");

  // The digits behind it stay out here.
  await userEvent.clear(input);
  await userEvent.type(input, "1250,5");
  await userEvent.click(button);
  // The one call is still that of 485; this press has saved nothing.
  expect(save).toHaveBeenCalledOnce();
  await pause();

  await userEvent.clear(input);
  await userEvent.type(input, "4,850");
  // Three digits behind the comma fit a thousands separator, so 4850 is saved at the first press.
  await userEvent.click(button);
  expect(save).toHaveBeenLastCalledWith("4850");
});

// Neither leaving the field nor pressing the button while it is off counts as having read the
// number again. The first press once the form is complete must still lead back to it, and only the
// one after the pause saves 125.
test("a number that was left, and a press on the grey button, end no doubt of it", async () => {
  const save = vi.fn();
  const { rerender } = render(<PriceForm isIncomplete save={save} />);
  const input = screen.getByLabelText("Price");
  const button = screen.getByRole("button", { name: "Save" });
  await userEvent.type(input, "12,5");
  await userEvent.tab();
  await userEvent.click(input);
  await userEvent.click(button);
  rerender(<PriceForm save={save} />);
  await userEvent.click(button);
  expect(save).not.toHaveBeenCalled();
  expect(screen.getByRole("alert").textContent).toMatch(/^Only digits/);
  await pause();
  await userEvent.click(button);
  expect(save).toHaveBeenCalledWith("125");

  // A number that is corrected after coming back is the one that was meant.
  await userEvent.clear(input);
  await userEvent.type(input, "12,5");
  await userEvent.tab();
  // Typing goes on at the end, so 125 becomes 1250, and that is saved without another question.
  await userEvent.type(input, "0");
  await userEvent.click(button);
  expect(save).toHaveBeenLastCalledWith("1250");
});

/**
 * The name is told on blur only, so the button is still off while the text is being typed.
 */
const NameForm = ({ save }: { save: () => void }) => {
  const [name, setName] = useState("");
  return (
    <Form>
      <input aria-label="Name" onBlur={({ target }) => setName(target.value)} />
      <SaveButton isIncomplete={!name} onClick={save}>
        Save
      </SaveButton>
    </Form>
  );
};

// Leaving the field completes the form in the middle of the press. The press must neither be lost
// nor save twice, whether the blur comes from the pointer or from `SaveButton` itself.
test("a press counts once the field that is left has told the last that was missing", async () => {
  const save = vi.fn();
  render(<NameForm save={save} />);
  await userEvent.type(screen.getByLabelText("Name"), "North");
  await userEvent.click(screen.getByRole("button", { name: "Save" }));
  expect(save).toHaveBeenCalledOnce();
});

test("a filter can be emptied without submitting the form", async () => {
  const clear = vi.fn();
  const submit = vi.fn();
  render(
    <Form onSubmit={submit}>
      <ClearAllFormGroup label="Start date" onClear={clear}>
        <Input />
      </ClearAllFormGroup>
    </Form>,
  );
  await userEvent.click(screen.getByRole("button", { name: "Clear" }));
  // Called without arguments: the click event must not reach `onClear`, which may take it for a
  // value.
  expect(clear).toHaveBeenCalledExactlyOnceWith();
  expect(submit).not.toHaveBeenCalled();
  expect(screen.getByLabelText("Start date")).toBeTruthy();
});

/**
 * The buyer is required, the note is not, and the form's third field, `other`, is left out on
 * purpose.
 */
const schema = object({
  buyer: string().label("Buyer").required(),
  note: string().label("Note"),
});

/**
 * `useForm` gets no resolver, so the schema only labels the rows and the error comes from
 * `setError`. The note's empty label overrides that of the schema, yet keeps the header and with
 * it the "Optional" marker.
 */
const Contract = () => {
  const form = useForm<{ buyer: string; note: string; other: string }>();
  return (
    <FormProvider {...form} schema={schema}>
      <Form onSubmit={() => form.setError("buyer", { message: "Buyer is a required field" })}>
        <ControlledFormGroup name="buyer" render={({ field }) => <Input {...field} />} />
        <ControlledFormGroup name="note" label="" render={({ field }) => <Input {...field} />} />
        <ControlledFormGroup name="other" render={({ field }) => <Input {...field} />} />
        <button type="submit">Save</button>
      </Form>
    </FormProvider>
  );
};

test("a bound row takes its label, its marker and its error from the form", async () => {
  render(<Contract />);
  expect(screen.queryByText("Note")).toBeNull();
  // Of the note, and of the field that the schema lacks.
  expect(screen.getAllByText("Optional")).toHaveLength(2);

  await userEvent.click(screen.getByRole("button", { name: "Save" }));
  expect((await screen.findByRole("alert")).textContent).toBe("Buyer is a required field");
  await userEvent.type(screen.getByLabelText("Buyer"), "Co-op");
  expect(screen.getByLabelText<HTMLInputElement>("Buyer").value).toBe("Co-op");
});
