/*
 * Tests the equipment screens and their form schemas against a simulated farm. Each test starts on
 * a new farm with a signed-in user, drives a real screen, and then looks at the page or at the
 * stored records. `farm.fail` and `farm.refuse` make a named request go wrong and return a
 * function that ends this, so a test can show the error first and the recovery after it.
 */
import { type Farm, openFarm } from "@test/farm";
import { findWindow, renderScreen, untilEditable } from "@test/render";
import { screen, waitFor, within } from "@testing-library/react";
import { beforeEach, expect, it, test } from "vitest";
import { EventChannel } from "@/lib/channel";
import { History } from "@/lib/history";
import { validateSchema } from "@/lib/validation";
import { DetailPage } from "./DetailPage";
import { IndexPage } from "./IndexPage";
import { implementFormSchema, LAST_YEAR, tractorFormSchema } from "./machine/machineSchemas";
import { maintenanceRecordSchema } from "./maintenance/maintenanceRecordSchema";

let farm: Farm;
// Signing in comes after opening, as it happens on the new farm.
beforeEach(async () => {
  farm = await openFarm();
  await farm.signIn();
});

/**
 * Waits until the button appears and rejects if several match. A name given as a string must match
 * exactly, including case.
 */
const button = (name: string) => screen.findByRole("button", { name });
/**
 * Looks at the farm's records directly, so a test can tell what was stored from what is merely
 * shown.
 */
const findStored = (type: string, values: Record<string, unknown>) =>
  farm.records().list(type, values);

// Each row holds the typed fields and what should come out, with undefined for a form that must be
// refused. Names are trimmed, so a lone space counts as empty; blank numbers become null, and "90"
// becomes 90. LAST_YEAR itself passes while the year after it does not.
test.each([
  [{ name: " Old Blue " }, { name: "Old Blue", horsepower: null, year: null }],
  [
    { name: "A", horsepower: "", fuelCapacity: "90" },
    { horsepower: null, fuelCapacity: 90 },
  ],
  [{ name: "A", year: LAST_YEAR }, { year: LAST_YEAR }],
  [{ name: " " }, undefined],
  [{ name: "A", horsepower: "0" }, undefined],
  [{ name: "A", year: "1899" }, undefined],
  [{ name: "A", year: LAST_YEAR + 1 }, undefined],
])("checks a tractor %o", (fields, cleaned) => {
  const { form, isValid } = validateSchema(tractorFormSchema, fields);
  expect(isValid).toBe(cleaned !== undefined);
  // Compares only the fields named in the row, as the cleaned form may hold more.
  if (cleaned) expect(form).toMatchObject(cleaned);
});

it("takes only known kinds of implements, and maintenance with or without hours", () => {
  const check = (implementTypeId: number) =>
    validateSchema(implementFormSchema, { name: "Disc", implementTypeId }).isValid;
  // Of these ids only 4 is a known kind; 5 shows that the known ids are not simply a range from 4
  // upwards.
  expect([4, -1, 5].map(check)).toEqual([true, false, false]);

  const record = {
    date: "2023-01-01",
    equipment: {},
    people: [1],
    engineHours: "",
    laborHours: 10,
  };
  expect(validateSchema(maintenanceRecordSchema, record)).toMatchObject({
    isValid: true,
    form: { engineHours: null, laborHours: 10 },
  });
  // Breaks four fields at once and leaves the labor hours valid, so exactly four messages are due.
  // They are sorted because their order doesn't matter here.
  const wrong = { ...record, date: null, equipment: null, people: [], engineHours: 0 };
  expect(validateSchema(maintenanceRecordSchema, wrong).errorMessages.sort()).toEqual([
    "At least 1 person is required",
    "Date is a required field",
    "Engine hours must be greater than 0",
    "Equipment is a required field",
  ]);
});

it("adds an implement without a year, and lists it", async () => {
  const { user } = renderScreen(<IndexPage />);
  await user.click(await button("New implement"));
  const form = within(await findWindow());
  const save = form.getByRole("button", { name: "Add implement" });
  // The button is marked through ARIA, so it can still be found by its role while the form is
  // incomplete.
  expect(save).toHaveProperty("ariaDisabled", "true");
  await user.type(form.getByLabelText("Name"), "Stone picker");
  await user.selectOptions(form.getByLabelText("Type"), "Other");
  await user.click(form.getByRole("button", { name: "Rented" }));
  await user.click(save);
  await screen.findByRole("heading", { name: "Stone picker" });
  const [stored] = findStored("Implement", { name: "Stone picker" });
  // The choice "Other" is stored by its number, 8.
  expect(stored).toMatchObject({ implementType: 8, isRented: true });
});

// Only the request for the kinds fails, so the page itself loads and the error shows up on opening
// the form.
it("says that an implement's form lacks its kinds, and opens it at the next try", async () => {
  const mend = farm.fail("getImplementTypes");
  const { user } = renderScreen(<IndexPage />);
  await user.click(await button("New implement"));
  await screen.findByText("The form could not be loaded");
  mend();
  await user.click(await button("Try again"));
  await screen.findByText("Add a new implement");
});

// The search for "Try again" would reject if there were two such buttons, so the click also proves
// that the failed sections share one.
it("offers one retry when the machines can't be read", async () => {
  const mend = farm.fail("getAllEquipment");
  const { user } = renderScreen(<IndexPage />);
  await screen.findByText("Your implements could not be loaded");
  await screen.findByText("The maintenance records could not be loaded");
  mend();
  await user.click(await button("Try again"));
  await screen.findByRole("heading", { name: "Quad" });
});

it("keeps a machine's form open when it can't be saved, and leaves with a deleted one", async () => {
  const [tractor] = findStored("Tractor", { name: "Quad" });
  const { user } = renderScreen(<DetailPage id={tractor!.id} type="tractor" />);
  await user.click(await button("Edit tractor"));
  const name = await screen.findByLabelText("Name");
  await user.clear(name);
  await user.type(name, "Old Quad");
  // Refuses the first save, so that the typed name has to survive it.
  const relent = farm.refuse("updateTractor");
  await user.click(await button("Update tractor"));
  // Waits for the refused request to be over and the form to be usable again; checking the name
  // earlier would prove little.
  await untilEditable(farm, "updateTractor");
  expect(screen.getByLabelText("Name")).toHaveProperty("value", "Old Quad");
  relent();
  await user.click(await button("Update tractor"));
  await screen.findByText("Old Quad");
  await waitFor(() => expect(screen.queryByRole("dialog")).toBeNull());

  await user.click(await button("Edit tractor"));
  await user.click(await button("Delete"));
  // "Delete" in the form asks for confirmation, and "DELETE" confirms it. The exact match on case
  // keeps the two apart.
  await user.click(await button("DELETE"));
  await waitFor(() => expect(window.location.hash).toBe("#equipment"));
  expect(findStored("Tractor", { id: tractor!.id })).toEqual([]);
  // Leaving after a deletion must not look like arriving at a machine that doesn't exist.
  expect(screen.queryByText(/was not found/)).toBeNull();
});

it("gives back what was typed when maintenance can't be stored", async () => {
  const [tractor] = findStored("Tractor", { name: "Big Green" });
  const { user } = renderScreen(<DetailPage id={tractor!.id} type="tractor" />);
  await user.click(await button("Log maintenance"));
  await user.type(await screen.findByLabelText("Notes"), "New alternator");
  await user.type(screen.getByLabelText("Time Spent"), "1.5");
  const relent = farm.fail("POST /v2.0/api/maintenance_records");
  await user.click(await button("Save"));
  await untilEditable(farm, "POST /v2.0/api/maintenance_records");
  expect(await screen.findByLabelText("Notes")).toHaveProperty("value", "New alternator");
  relent();
  await user.click(await button("Save"));
  expect(await screen.findByRole("cell", { name: "New alternator" })).toBeDefined();
  // The typed "1.5" is stored as a number, and the engine hours left blank as null. The record
  // also points back to the tractor whose page it was logged from.
  expect(findStored("MaintenanceRecord", { notes: "New alternator" })).toMatchObject([
    { equipmentId: tractor!.id, equipmentType: "tractor", engineHours: null, laborHours: 1.5 },
  ]);
});

it("says that a machine has gone when its maintenance is logged", async () => {
  const [tractor] = findStored("Tractor", { name: "Big Green" });
  const { user } = renderScreen(<DetailPage id={tractor!.id} type="tractor" />);
  await user.click(await button("Log maintenance"));
  await user.type(await screen.findByLabelText("Notes"), "New alternator");
  // Removes the tractor behind the open page, which still shows it and lets the form be sent.
  farm.visit().remove("Tractor", tractor!.id);
  // Listens before the click, since a notice sent earlier than the listener would be missed.
  const notice = new Promise((resolve) => EventChannel.getChannel("toast").on("warn", resolve));
  await user.click(await button("Save"));
  expect(await notice).toHaveProperty(
    "message",
    expect.stringMatching(/somebody else has deleted/),
  );
  expect(await screen.findByLabelText("Notes")).toHaveProperty("value", "New alternator");
});

it("leads away from a machine that isn't there, and tries again for one that can't be read", async () => {
  const [tractor] = findStored("Tractor", { name: "Quad" });
  const relent = farm.fail("getTractorById");
  const { unmount, user } = renderScreen(<DetailPage id={tractor!.id} type="tractor" />);
  await screen.findByText("This tractor could not be loaded");
  relent();
  await user.click(await button("Try again"));
  await screen.findByText("Tractor details");
  // Takes the first page away, so that only the second can change the address.
  unmount();
  // Moves the address off "#equipment" first; otherwise the last check could pass without any
  // redirect.
  History.navigate("equipment/tractor/100");
  renderScreen(<DetailPage id={100} type="tractor" />);
  await waitFor(() => expect(window.location.hash).toBe("#equipment"));
});

// The opposite case to failing machines: here only the maintenance fails, and the tiles must still
// appear.
it("shows the machines while the maintenance can't be read", async () => {
  const relent = farm.fail("GET /v2.0/api/maintenance_records");
  const { user } = renderScreen(<IndexPage />);
  await screen.findByText("The maintenance records could not be loaded");
  await screen.findByRole("heading", { name: "Quad" });
  relent();
  await user.click(await button("Try again"));
  await waitFor(() => expect(screen.queryByText(/could not be loaded/)).toBeNull());
});

it("offers no changes to those who may only look at machines", async () => {
  // Replaces the sign-in from `beforeEach` with a role that may look but not write.
  await farm.signIn("contributor");
  const [tractor] = farm.records().list("Tractor");
  renderScreen(<IndexPage />);
  renderScreen(<DetailPage id={tractor!.id} type="tractor" />);
  await screen.findByText("Tractor details");
  // Waits for loaded content first, because missing buttons prove nothing while the pages are
  // still loading.
  expect((await screen.findAllByRole("table")).length).toBeGreaterThan(0);
  expect(screen.queryByRole("button", { name: /^(New|Log|Edit)/ })).toBeNull();
});
