/*
 * Drives the activity form as a user does, by labels, roles and typed text, against a farm that
 * keeps records and notes requests. Each test starts with a newly opened farm, a signed-in user
 * and a viewport. The helpers fill in the form, and the tests then compare what the user sees with
 * what the farm stored or was sent. Several tests cut connections or lose answers, to show that a
 * second attempt neither drops nor doubles work.
 */
import { type Farm, openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { openViewport } from "@test/viewport";
import { screen, waitFor } from "@testing-library/react";
import type { UserEvent } from "@testing-library/user-event";
import { beforeEach, expect, it, vi } from "vitest";
import { GET_ACTIVITY } from "@/collection/graphql/activities";
import { marketingClient } from "@/collection/graphql/clients";
import { authentication } from "@/context/auth";
import type { WriteActivityResult, WriteActivityWorkflowProps } from ".";
import { WriteActivityWorkflow } from ".";
import type { WritableActivity } from "./form/formatActivityData";
import "@/collection/graphql/units/registerEnumerations";
// Loaded ahead, as a test waits less long than a user.
import "./form/ActivityAddEditModal";

const thisYear = new Date().getFullYear();
/**
 * Shared by all tests, so its calls must be cleared before each one for the checks of a single
 * completion to hold.
 */
const onCompletion = vi.fn<(result: WriteActivityResult) => void>();

/**
 * Replaced before each test. The helpers read it when they are called, so they work only inside a
 * running test.
 */
let farm: Farm;

beforeEach(async () => {
  vi.clearAllMocks();
  farm = await openFarm();
  await farm.signIn();
  openViewport();
});

/**
 * Renders the form and returns once its dialog is there. The shared mock comes after the spread
 * and so replaces any onCompletion among the props. A test in which no dialog is expected has to
 * render for itself.
 */
const open = async (props: WriteActivityWorkflowProps = {}) => {
  const { user } = renderScreen(<WriteActivityWorkflow {...props} onCompletion={onCompletion} />);
  await screen.findByRole("dialog", { name: /Activity|Work/ });
  return user;
};

/**
 * Opens the crop list once, clicks each field in turn and closes the list, so that the buttons of
 * the form can be used next.
 */
const chooseCrops = async (user: UserEvent, ...fields: string[]) => {
  await user.click(screen.getByRole("combobox", { name: "Field crops" }));
  for (const field of fields) {
    await screen.findByText(field);
    // Finds the button by its accessible description, which has to begin with the name of the
    // field.
    await user.click(screen.getByRole("button", { description: new RegExp(`^${field}`) }));
  }
  await user.click(screen.getByText("Close", { selector: "button" }));
};
/**
 * Types each name and takes the matching option. In a field that holds one value, such as "Type",
 * a later name replaces the earlier one.
 */
const choose = async (user: UserEvent, label: string, ...names: string[]) => {
  for (const name of names) {
    await user.type(screen.getByRole("combobox", { name: label }), name);
    await user.click(await screen.findByRole("option", { name: new RegExp(name) }));
  }
};
const click = async (user: UserEvent, name: string) => {
  const button = await screen.findByRole("button", { name });
  // A click on a disabled button would do nothing, and the test would fail later with a less
  // telling message.
  await waitFor(() => expect(button).toHaveProperty("disabled", false));
  await user.click(button);
};
/**
 * Takes the first crop of this year on the named field. An unknown field name throws here, since
 * there is no record to read the id from.
 */
const cropOn = (name: string) => {
  const [field] = farm.records().list("Field", { name });
  return farm.records().list("Crop", { cropYear: thisYear, field: field.id })[0];
};
/** As a page hands it to the form. */
const cropFor = (name: string) => {
  // The record refers to its field by id alone, while the form expects an object with id and name.
  // The commodity is fixed and not read from the record.
  const { id, acreage, field } = cropOn(name);
  const commodity = { id: 1, name: "Corn" };
  return {
    id,
    acreage: Number(acreage),
    commodity,
    cropYear: thisYear,
    field: { id: Number(field), name },
  };
};
/** A list knows little of its activities. */
const listedActivity = (): WritableActivity => ({
  acreage: 10,
  crop: cropFor("Pond Field"),
  date: `${thisYear}-04-15`,
  implements: [],
  inputs: [],
  people: [],
  status: "DONE",
  tractors: [],
  type: null,
});
/**
 * Gives the variables of each request for one operation, in the order sent. Requests that were
 * refused or lost their answer count as well.
 */
const sent = (operation: string) =>
  farm.requests.flatMap((request) =>
    request.operation === operation ? [Object(request.body).variables] : [],
  );

/** Loses every answer that concerns the crop, and counts what was sent. */
const loseAnswersFor = (cropId: number) => {
  const reach = globalThis.fetch;
  const spy = vi.spyOn(globalThis, "fetch").mockImplementation(async (address, init) => {
    // The request goes through first, so the farm may already have stored the activity when the
    // error is thrown. The form sees the same failure as if nothing had arrived.
    const answer = await reach(address, init);
    if (String(init?.body).includes(`"crop":${cropId}`)) throw new TypeError("Failed to fetch");
    return answer;
  });
  // The caller must run this to get the real fetch back before it tries again.
  return () => spy.mockRestore();
};

it("asks before the browser's own button drops what was typed", async () => {
  window.location.hash = "#activity";
  const user = await open();
  await user.type(await screen.findByPlaceholderText("Type to add a note..."), "Wet at the pond");
  // Stands in for the browser's back button: the address changes without any click inside the
  // form.
  window.location.hash = "#fields";
  await click(user, "Keep Editing");
  expect(window.location.hash).toBe("#activity");
  expect(screen.getByDisplayValue("Wet at the pond")).toBeTruthy();
});

it("says which crops have their activity when others fail, and then sends only the rest", async () => {
  const names = ["Home Quarter", "Pond Field", "Orchard Forty"];
  // Read before anything is removed, as the crop of Pond Field can't be looked up once its record
  // is gone.
  const [, refused, unanswered] = names.map(cropOn);
  const user = await open();
  await choose(user, "Type", "Tilling");
  await chooseCrops(user, ...names);
  await user.type(screen.getByRole("textbox", { name: "Notes (optional)" }), "Dry");
  const stored = () =>
    farm
      .records()
      .list("Activity", { notes: "Dry" })
      .map(({ crop }) => crop);

  // The id is kept apart from the values, so that the same crop can be created again later under
  // its old id.
  const { id, ...values } = refused;
  farm.records().remove("Crop", id);
  const relent = loseAnswersFor(unanswered.id);
  await click(user, "Log activity");
  const notice = await screen.findByText(/Not confirmed yet/);
  expect(notice.textContent).toMatch(new RegExp(`Pond Field · ${thisYear} \\w+, Orchard Forty`));
  expect(screen.getByText(/^Stored: Home Quarter/)).toBeTruthy();
  // Home Quarter and Orchard Forty are stored, though the form can confirm only the first. Pond
  // Field was refused.
  expect(stored()).toHaveLength(2);

  farm.records().create("Crop", values, id);
  relent();
  await click(user, "Log activity");
  await waitFor(() => expect(onCompletion).toHaveBeenCalledOnce());
  // Three crops and three activities: the second attempt added Pond Field and did not store
  // Orchard Forty twice.
  expect([...stored()].sort()).toEqual(names.map((name) => cropOn(name).id).sort());
  expect(onCompletion.mock.lastCall?.[0]).toMatchObject({
    activityDescriptor: { action: "create", activities: [{}, {}, {}] },
    notificationDescriptor: { activityCount: 3, wasCompleted: false },
    wasFullyCompleted: true,
  });
});

it("assigns work to one person, and tells them of it", async () => {
  const user = await open({ defaults: { crop: cropFor("Pond Field"), isWorkOrder: true } });
  screen.getByRole("dialog", { name: `Assign ${thisYear} Work` });
  await choose(user, "Type", "Tilling");
  // Without a person the button is marked through ARIA, which the click helper's check of the
  // disabled property would not notice.
  expect(screen.getByRole("button", { name: "Assign" })).toHaveProperty("ariaDisabled", "true");
  await user.click(screen.getByRole("combobox", { name: "Assigned to" }));
  await screen.findByRole("option", { name: "Marcus Bell" });
  // Lloyd has no access, and would never see his work.
  expect(screen.queryByRole("option", { name: /Lloyd/ })).toBeNull();
  await user.click(screen.getByRole("option", { name: "Tyler Jensen" }));
  await click(user, "Assign & notify");

  await screen.findByText(/assigned 1 activity to Tyler Jensen\. Activities/);
  await user.type(screen.getByRole("textbox"), "  The gate sticks ");
  // The first attempt is turned down. The wait for one request below makes sure that it was sent
  // before the farm relents.
  const relent = farm.refuse("sendWorkOrderNotification");
  await click(user, "Send notification");
  await waitFor(() => expect(sent("sendWorkOrderNotification")).toHaveLength(1));
  relent();
  // From here the farm takes the message but its answer is lost, so the form can't know that it
  // arrived.
  const hear = farm.loseAnswer("sendWorkOrderNotification");
  await click(user, "Send notification");
  const send = () => screen.getByRole("button", { name: "Send notification" });
  // Two clicks have been made so far. More than two requests means that at least one was repeated
  // without a click.
  await waitFor(() => expect(sent("sendWorkOrderNotification").length).toBeGreaterThan(2));
  await waitFor(() => expect(send()).toHaveProperty("disabled", false));
  hear();
  await user.click(send());

  await waitFor(() => expect(onCompletion).toHaveBeenCalledOnce());
  const tyler = farm.records().list("Person", { firstName: "Tyler" })[0].id;
  // Comparing the whole list also proves that the activity was created just once, whatever
  // happened to the notification.
  expect(sent("createActivity")).toEqual([
    { activity: expect.objectContaining({ people: [tyler], status: "PLANNED" }) },
  ]);
  // One entry is left after all the attempts, and its text has lost the spaces typed around it.
  expect(farm.records().list("UserNotification", { body: "The gate sticks" })).toMatchObject([
    { user: tyler },
  ]);
  expect(onCompletion.mock.lastCall?.[0]).toMatchObject({
    notificationDescriptor: { message: "The gate sticks", wasCompleted: true },
    wasFullyCompleted: true,
  });
});

it("shows all whose work it is, and lets one of them keep it", async () => {
  // Looks for a work order with several people, which the form shows but won't save as it is.
  const [stored] = farm
    .records()
    .list<{ people: number[] }>("Activity", { isWorkOrder: true })
    .filter(({ people }) => people.length > 1);
  const user = await open({ activity: { ...listedActivity(), id: stored!.id } });
  // The listed activity names no people, so this text can appear only after the stored activity
  // has been read.
  await screen.findByText("Tyler Jensen");
  await user.click(screen.getByRole("button", { name: "Update" }));
  expect(screen.getByRole("alert").textContent).toBe("Choose one person");
  // With Ana removed one person is left, and the alert goes at once, before the next attempt to
  // save.
  await user.click(screen.getByRole("button", { name: "Remove Ana Ortiz" }));
  expect(screen.queryByRole("alert")).toBeNull();
  await click(user, "Update");
  await waitFor(() => expect(onCompletion).toHaveBeenCalledOnce());
  const tyler = farm.records().list("Person", { firstName: "Tyler" })[0].id;
  expect(farm.records().get("Activity", stored!.id)).toMatchObject({ people: [tyler] });
});

it("says that a total counts for each of several fields", async () => {
  const product = { id: farm.records().list("ChemicalProduct")[0].id };
  // A total is not scaled by area: 1000 pounds on each of two fields make 2000 pounds, which is
  // why the form has to say so.
  const input = { amount: 1000, amountRate: "TOTAL", amountUnit: "POUND", product };
  const type = { id: farm.records().list("ActivityType", { name: "Spraying" })[0].id };
  const user = await open({ activity: { ...listedActivity(), inputs: [input], type } });
  // One crop is chosen at this point, so the total is not ambiguous and the note would only
  // distract.
  expect(screen.queryByText("Each field gets this amount.")).toBeNull();
  await chooseCrops(user, "Orchard Forty");
  expect(screen.getByText("Each field gets this amount.")).toBeDefined();
});

it("asks again for people that could not be read", async () => {
  // Cuts off just the request for people. The returned function restores it.
  const reconnect = farm.disconnect("GET /v2.0/api/people");
  const user = await open({ defaults: { isWorkOrder: true } });
  const people = await screen.findByRole("combobox", { name: "Assigned to" });
  await user.click(people);
  await screen.findByText(/^This list could not be loaded/);

  reconnect();
  // Closes the list, so that the next click opens it anew and causes another reading.
  await user.keyboard("{Escape}");
  await user.click(people);
  expect(await screen.findByRole("option", { name: "Ana Ortiz" })).toBeDefined();
});

it("edits what the farm has stored, though a list knows less, and clears the area of another crop", async () => {
  const crop = cropFor("Pond Field");
  const geometry = farm.records().list("Field", { name: "Pond Field" })[0].geometry;
  const stored = farm.visit().create("Activity", {
    acreage: 10,
    crop: crop.id,
    date: `${thisYear}-04-15`,
    geometry,
    status: "CANCELLED",
    type: farm.records().list("ActivityType", { name: "Aerial seeding" })[0].id,
  });
  await authentication();
  // Puts the activity into the client's cache while it has no notes yet. Without this step the
  // test could not tell a fresh reading from a cached one.
  await marketingClient.query({ query: GET_ACTIVITY, variables: { id: Number(stored.id) } });
  // Somebody else adds it after this page has read the activity.
  farm.records().update("Activity", stored.id, { notes: "Soft ground" });
  // The list claims "DONE" and knows no type or notes, while the farm has "CANCELLED", an archived
  // type and newer notes. The stored values must win.
  const user = await open({ activity: { ...listedActivity(), id: stored.id } });
  screen.getByText("Aerial seeding (archived)");
  const notes = await screen.findByRole("textbox", { name: "Notes (optional)" });
  expect(notes).toHaveProperty("value", "Soft ground");
  await chooseCrops(user, "Orchard Forty");
  await click(user, "Update");

  await waitFor(() => expect(onCompletion).toHaveBeenCalledOnce());
  // The area was drawn on Pond Field, so it is cleared with the change of crop. Notes and status
  // were not touched and stay.
  expect(farm.records().get("Activity", stored.id)).toMatchObject({
    crop: cropOn("Orchard Forty").id,
    geometry: null,
    notes: "Soft ground",
    status: "CANCELLED",
  });
});

it("gives up an activity that somebody has deleted since the list was read", async () => {
  // Relies on the farm having no activity with this id.
  const activity = { ...listedActivity(), id: 1 };
  renderScreen(<WriteActivityWorkflow activity={activity} onCompletion={onCompletion} />);
  await waitFor(() => expect(onCompletion).toHaveBeenCalledOnce());
  expect(onCompletion.mock.lastCall?.[0].activityDescriptor).toEqual({ wasCompleted: false });
});

it("keeps typed water from one kind of irrigation to the next", async () => {
  // A second type of the same category, so that the change of type below stays within irrigation.
  farm.records().create("ActivityType", {
    category: "IRRIGATING",
    isArchived: false,
    isDefault: false,
    name: "Fertigation",
    operationalCost: null,
    operationalCostRate: "PER_ACRE",
  });
  const user = await open({ defaults: { crop: cropFor("Pond Field") } });
  await choose(user, "Type", "Irrigating");
  await user.type(screen.getByRole("textbox", { name: "Duration (optional)" }), "3");
  await user.type(screen.getByRole("textbox", { name: "Water amount (optional)" }), "0.05");
  await choose(user, "Type", "Fertigation");
  await click(user, "Log activity");
  await waitFor(() => expect(onCompletion).toHaveBeenCalledOnce());
  // The typed "3" and "0.05" arrive as numbers. The test chooses no units, so those here are the
  // form's own defaults.
  expect(sent("createActivity")[0].activity.irrigation).toEqual({
    amount: 0.05,
    amountRate: "PER_SECOND",
    amountUnit: "GALLON",
    duration: 3,
    durationUnit: "SECOND",
  });
});

it.each([
  { kinds: ["Tilling"], kept: false },
  { kinds: ["Tilling", "Planting"], kept: true },
])("stores products only with work that takes them: $kinds", async ({ kinds, kept }) => {
  // Work of this type can hold products. Tilling alone must drop them, while Tilling followed by
  // Planting must bring them back, so a passing choice costs nothing.
  const planting = farm.records().list("ActivityType", { name: "Planting" })[0].id;
  const [stored] = farm.records().list("Activity", { type: planting, status: "DONE" });
  const user = await open({ activity: { ...listedActivity(), id: stored.id } });
  await choose(user, "Type", ...kinds);
  await click(user, "Update");
  await waitFor(() => expect(onCompletion).toHaveBeenCalledOnce());
  const { inputs } = Object(farm.records().get("Activity", stored.id));
  expect(inputs).toEqual(kept ? stored.inputs : []);
  // Guards the comparison above: with no products to begin with, both cases would expect an empty
  // list and prove nothing.
  expect(stored.inputs).not.toEqual([]);
});
