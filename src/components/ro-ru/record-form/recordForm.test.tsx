/*
 * Drives the record form as a user does, by label and button, with mocked requests in place of a
 * server. The first two tests follow values from the schema or a stored record through the rows to
 * the arguments of `create` and `update`. The last uses useSchemaForm alone, to check a rule that
 * spans two fields.
 */
import { render, screen, waitFor } from "@testing-library/react";
import userEvent from "@testing-library/user-event";
import { expect, it, vi } from "vitest";
import { boolean, number, object, string } from "yup";
import { nanTransform } from "@/lib/validation";
import {
  DayRow,
  FormModal,
  NotesRow,
  NumberRow,
  TextRow,
  TickRow,
  useRecordForm,
  useSchemaForm,
} from "./index";

/**
 * Covers both ways to be empty: `notes` isn't nullable and falls back to "", while the nullable
 * fields fall back to null.
 */
const schema = object({
  name: string().label("Name").required(),
  depth: number().label("Depth").transform(nanTransform).nullable().default(null),
  testedOn: string().label("Last test").nullable().default(null),
  isInUse: boolean().label("In use").default(true),
  notes: string().label("Notes").default(""),
  fieldId: number().nullable().default(null),
});

interface Well {
  id: number;
  name: string;
  depth: number | null;
  testedOn: string | null;
  isInUse: boolean;
  notes: string | null;
  field: { id: number } | null;
}

/**
 * `well` is declared further down, which works because the mocks read it only when called.
 */
const create = vi.fn(async () => well);
const update = vi.fn(async () => well);
const well: Well = {
  id: 7,
  name: "North",
  depth: 120,
  testedOn: "2026-05-02",
  isInUse: false,
  notes: null,
  field: { id: 3 },
};

const WellForm = ({ record }: { record?: Well }) => {
  const form = useRecordForm({
    onSaved: () => {},
    record,
    requests: { type: "Well", create, read: async () => well, update },
    schema,
    // The record has no `fieldId`, only `field`, so the types demand this function. It gives 3 for
    // the stored well and null for a new one.
    toValues: (stored) => ({ fieldId: stored?.field?.id ?? null }),
  });
  return (
    <FormModal form={form} onClose={() => {}} title="Well">
      <TextRow name="name" />
      <NumberRow name="depth" suffix="ft" />
      <DayRow name="testedOn" />
      <TickRow name="isInUse" />
      <NotesRow name="notes" />
    </FormModal>
  );
};

const save = () => userEvent.click(screen.getByRole("button", { name: "Save" }));

// The first save fails on the empty name and must not stop the second. One click turns "In use"
// from its default true to false, and the typed "80" must arrive as a number.
it("starts a new record with the schema's defaults, and sends what its rows hold", async () => {
  render(<WellForm />);
  await save();
  expect((await screen.findByRole("alert")).textContent).toBe("Name is a required field");

  await userEvent.type(screen.getByLabelText("Name"), "South");
  await userEvent.type(screen.getByLabelText("Depth"), "80");
  await userEvent.click(screen.getByLabelText("In use"));
  await userEvent.type(screen.getByLabelText("Notes"), "Sandy");
  await save();
  const sent = { depth: 80, fieldId: null, isInUse: false, name: "South", notes: "Sandy" };
  expect(create).toHaveBeenCalledWith({ ...sent, testedOn: null }, expect.anything());
});

// `isInUse` must stay false, as stored, and not take the default true. The stored null in `notes`
// is sent as "", and the cleared depth and day as null.
it("reads a stored record by the schema's names, beside what the form tells of it", async () => {
  render(<WellForm record={well} />);
  expect(screen.getByLabelText("Last test")).toHaveProperty("value", "2026-05-02");
  await userEvent.clear(screen.getByLabelText("Depth"));
  await userEvent.clear(screen.getByLabelText("Last test"));
  await save();
  const sent = { depth: null, fieldId: 3, isInUse: false, name: "North", notes: "" };
  expect(update).toHaveBeenCalledWith(7, { ...sent, testedOn: null }, expect.anything());
});

/**
 * The rule sits on `last`, so its message appears there even when `first` is the value that makes
 * it fail.
 */
const span = object({
  first: number().label("First").required(),
  last: number()
    .label("Last")
    .required()
    .test("order", "Last comes first", (last, { parent }) => last >= parent.first),
});

const SpanForm = () => {
  const values = { first: 5, last: 9 };
  const form = useSchemaForm({ onSubmit: async () => {}, schema: span, values });
  return (
    <FormModal form={form} onClose={() => {}} title="Span">
      <NumberRow name="first" />
      <NumberRow name="last" />
    </FormModal>
  );
};

// With 5 in "First", 3 fails the rule. Changing "First" to 2 makes 3 right, so the message must go
// although "Last" itself wasn't touched again.
it("takes a message back when another value makes its own right", async () => {
  render(<SpanForm />);
  await userEvent.clear(screen.getByLabelText("Last"));
  await userEvent.type(screen.getByLabelText("Last"), "3");
  await userEvent.tab();
  await screen.findByText("Last comes first");
  await userEvent.clear(screen.getByLabelText("First"));
  await userEvent.type(screen.getByLabelText("First"), "2");
  await waitFor(() => expect(screen.queryByText("Last comes first")).toBeNull());
});
