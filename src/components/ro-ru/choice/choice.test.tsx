/*
 * Works the choice controls through the roles and labels a user would find, and checks the exact
 * shape of what they report: a state or text under a name, a pair of name and value, or a
 * selection of tags. `Kinds` holds the state that a controlled group needs, and two cases place
 * controls inside a form to see which changes reach it.
 */
import { render, screen, waitFor } from "@testing-library/react";
import userEvent from "@testing-library/user-event";
import { useState } from "react";
import { expect, test, vi } from "vitest";
import { boolean, object } from "yup";
import { ControlledFormGroup, Form } from "@/components/ro-ru/form";
import { RecordForm, useSchemaForm } from "@/components/ro-ru/record-form";
import { Checkbox, Radio, RadioGroup, Select, TagSelectGroup } from "./index";

test("a checkbox reports its state under its name", async () => {
  const changes: unknown[] = [];
  // No `value` is given, so the browser keeps the tick and two clicks report true, then false.
  render(
    <Checkbox name="terms" label="I agree" onChange={(_event, change) => changes.push(change)} />,
  );
  const box = screen.getByLabelText("I agree");
  await userEvent.click(box);
  await userEvent.click(box);
  expect(changes).toEqual([{ terms: true }, { terms: false }]);
});

const irrigation = object({ drip: boolean().label("Drip"), pivot: boolean().label("Pivot") });

/**
 * Starts with one box clear and one ticked, so a single click on each covers both directions. The
 * booleans reach `Checkbox` through `field`, where they must end up as `checked`.
 */
const IrrigationForm = ({ save }: { save: (values: object) => Promise<void> }) => {
  const values = { drip: false, pivot: true };
  const form = useSchemaForm({ onSubmit: save, schema: irrigation, values });
  return (
    <RecordForm form={form}>
      <ControlledFormGroup name="drip" render={({ field }) => <Checkbox {...field} />} />
      <ControlledFormGroup name="pivot" render={({ field }) => <Checkbox {...field} />} />
      <button type="submit">Save</button>
    </RecordForm>
  );
};

test("a checkbox in a form shows and changes what the form holds", async () => {
  const save = vi.fn(async () => {});
  render(<IrrigationForm save={save} />);
  // The text "Drip" stands in the schema alone, so finding the box by it shows that the row labels
  // its control.
  expect(screen.getByLabelText("Drip")).toHaveProperty("checked", false);
  expect(screen.getByLabelText("Pivot")).toHaveProperty("checked", true);
  await userEvent.click(screen.getByLabelText("Drip"));
  await userEvent.click(screen.getByLabelText("Pivot"));
  await userEvent.click(screen.getByText("Save"));
  const saved = { drip: true, pivot: false };
  // The submit may finish after the click has resolved, so the check is repeated until it holds.
  await waitFor(() => expect(save).toHaveBeenCalledWith(saved, expect.anything()));
});

test("a read-only checkbox keeps its state", async () => {
  // One spy serves as both handlers, so a single check at the end covers them.
  const heard = vi.fn();
  render(<Checkbox label="Fixed" readOnly defaultChecked onChange={heard} onClick={heard} />);
  await userEvent.click(screen.getByRole("checkbox"));
  // The box is uncontrolled, so its tick would be gone if the click weren't cancelled.
  expect(screen.getByRole<HTMLInputElement>("checkbox").checked).toBe(true);
  expect(heard).not.toHaveBeenCalled();
});

test("a radio group names and numbers its buttons", async () => {
  const choose = vi.fn();
  render(
    <RadioGroup label="Sort by" name="sort" onChange={choose}>
      <Radio label="Name" value="name" />
      {false}
      <Radio label="Rain" value="rain" />
    </RadioGroup>,
  );
  expect(screen.getByRole("radiogroup", { name: "Sort by" })).toBeTruthy();
  // The false between the radios takes position 1, which leaves 2 for this one.
  expect(screen.getByLabelText("Rain").id).toBe("radioGroup_sort__radio_2");
  await userEvent.click(screen.getByText("Rain"));
  expect(choose).toHaveBeenCalledExactlyOnceWith({ name: "sort", value: "rain" });
});

test("a select's placeholder reports its own text", async () => {
  const changes: unknown[] = [];
  const options = [{ label: "Corn", value: 7 }];
  render(
    <Select
      name="crop"
      onChange={(_event, change) => changes.push(change)}
      options={options}
      placeholder="Select..."
    />,
  );
  const select = screen.getByRole("combobox");
  await userEvent.selectOptions(select, "Corn");
  await userEvent.selectOptions(select, "Select...");
  // The page holds values as text, so the number 7 comes back as "7". The placeholder's option has
  // no `value` attribute, and the browser then uses its text.
  expect(changes).toEqual([{ crop: "7" }, { crop: "Select..." }]);
});

const kinds = [
  { label: "Chemical", value: "CHEMICAL" },
  { label: "Fertilizer", value: "FERTILIZER" },
  { label: "Seed", value: "SEED" },
];

/**
 * Feeds the reported list back as `value`. Without that a click would call `onChange`, but no tag
 * would show as selected.
 */
const Kinds = () => {
  const [value, setValue] = useState<string[]>([]);
  return (
    <TagSelectGroup
      id="kinds"
      isMulti
      label="Controls"
      onChange={setValue}
      options={kinds}
      showBulkSelect
      value={value}
    />
  );
};

/**
 * Lists the values of the ticked boxes in page order, not in the order of the clicks.
 */
const checked = () =>
  screen
    .getAllByRole<HTMLInputElement>("checkbox")
    .flatMap((box) => (box.checked ? [box.value] : []));

test("tags are selected one by one and all at once", async () => {
  const user = userEvent.setup();
  render(<Kinds />);
  await user.click(screen.getByText("Seed"));
  await user.click(screen.getByText("Chemical"));
  expect(checked()).toEqual(["CHEMICAL", "SEED"]);
  await user.click(screen.getByText("Seed"));
  expect(checked()).toEqual(["CHEMICAL"]);

  // One button does both: its text and its effect change once all three tags are selected.
  await user.click(screen.getByRole("button", { name: "Select all" }));
  expect(checked()).toHaveLength(3);
  await user.click(screen.getByRole("button", { name: "Deselect all" }));
  expect(checked()).toEqual([]);

  // In a group of many the key is left to the browser, which turns it into a click on the box.
  screen.getByRole("checkbox", { name: "Seed" }).focus();
  await user.keyboard(" ");
  expect(checked()).toEqual(["SEED"]);
});

test("a form around tags hears no text in place of their list", async () => {
  const change = vi.fn();
  render(
    <Form onChange={change}>
      <Kinds />
    </Form>,
  );
  await userEvent.click(screen.getByText("Seed"));
  expect(checked()).toEqual(["SEED"]);
  // React lets a change event rise to the form's `onChange`, so silence here means that the tag
  // kept its own from getting there.
  expect(change).not.toHaveBeenCalled();
});

test("a group with one choice reports it, or nothing when it is cleared", async () => {
  const change = vi.fn();
  const group = {
    id: "kind",
    label: "Kind",
    onChange: change,
    options: kinds,
    showBulkSelect: true,
  };
  const { rerender } = render(<TagSelectGroup {...group} value={{ value: "SEED" }} />);
  expect(screen.getByLabelText<HTMLInputElement>("Seed").checked).toBe(true);
  // Bulk selection is asked for, but the group allows one choice, so no button is drawn.
  expect(screen.queryByRole("button")).toBeNull();
  // Nothing feeds the report back, so Seed stays selected through both clicks. The first therefore
  // clears the choice, and the second moves it to Chemical.
  await userEvent.click(screen.getByText("Seed"));
  await userEvent.click(screen.getByText("Chemical"));
  rerender(<TagSelectGroup {...group} preserveOptions value={[["SEED"]]} />);
  await userEvent.click(screen.getByText("Fertilizer"));
  // Clearing reports undefined, the next choice its value, and the last the option object itself,
  // because of `preserveOptions`.
  expect(change.mock.calls).toEqual([[undefined], ["CHEMICAL"], [kinds[1]]]);
});
