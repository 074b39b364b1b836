/*
 * Runs the three enrollment screens against a simulated farm, from filling in the form to the
 * stored records. The tests share the farm, the collected notices and the browser's address, which
 * beforeEach sets anew. Most expectations look at what the farm holds or was asked afterwards, and
 * not just at the screen. Trouble such as lost answers or a rival user is staged through the farm
 * object.
 */
import { type Farm, openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { openViewport } from "@test/viewport";
import { screen, waitFor, within } from "@testing-library/react";
import type { UserEvent } from "@testing-library/user-event";
import { beforeEach, describe, expect, it } from "vitest";
import { EventChannel } from "@/lib/channel";
import { History } from "@/lib/history";
import { IndigoEnrollment } from "./IndigoEnrollment";
import { NoriEnrollment } from "./NoriEnrollment";
import { RegrowEnrollment } from "./RegrowEnrollment";

let farm: Farm;
/**
 * Emptied, never replaced, because the listener below keeps pushing into this same array.
 */
const notices: string[] = [];
// Subscribed once for the whole file. The news of a successful enrollment arrives through this
// "warn" event too, so the list holds good and bad notices alike.
EventChannel.getChannel("toast").on("warn", ({ message }) => notices.push(message));

beforeEach(async () => {
  notices.length = 0;
  openViewport();
  // A test that ends well leaves the address at "#fields". Without this step isLeft would be true
  // from the start of the next one.
  History.navigate("carbon_enrollment");
  farm = await openFarm();
  await farm.signIn();
});

const button = (name: string) => screen.getByRole("button", { name });
/**
 * The names of the requests made so far, by which a test can tell how far a save has come.
 */
const operations = () => farm.requests.map(({ operation }) => operation);
/**
 * The form goes to the fields once the enrollment has succeeded, so this tells success from a form
 * that is still open.
 */
const isLeft = () => window.location.hash === "#fields";

/**
 * Replaces the ids of the fields by their names, to let the expectations be read without knowing
 * the ids.
 */
const enrolled = () => {
  const records = farm.records();
  return records
    .list<{ fields: number[]; details: object }>("Enrollment")
    .map(({ details, fields }) => ({
      details,
      fields: fields.map((id) => records.get("Field", id)?.name),
    }));
};

/** Fills in all that Nori asks for, but the fields. */
const openNori = async () => {
  const { user, ...view } = renderScreen(<NoriEnrollment />);
  await screen.findByText("Verify your account information");
  await user.click(screen.getByLabelText(/^I look forward/));
  await user.click(screen.getByLabelText(/^By clicking Confirm/));
  return { user, ...view };
};

/**
 * Only selects: the button of a chosen field is called "Selected …", so a second call with the
 * same name finds nothing and throws.
 */
const choose = async (user: UserEvent, ...names: string[]) => {
  for (const name of names)
    await user.click(screen.getByRole("button", { name: `Select ${name}` }));
};

it("sends the chosen fields and no others, and keeps what others change meanwhile", async () => {
  const { user } = await openNori();
  expect(screen.getByText("Still missing: a field")).toBeDefined();
  const group = within(screen.getByRole("region", { name: "Larson Trust" }));
  await choose(user, "Pond Field", "Larson South");
  // Larson South was chosen singly before. Taking the whole group and dropping it again must clear
  // that choice too, but leave Pond Field, which is why the enrollment below has Pond Field and
  // not Larson South.
  await user.click(group.getByRole("button", { name: "Select all" }));
  await user.click(group.getByRole("button", { name: "Deselect all" }));
  expect(group.getByRole("button", { name: "Select all" })).toBeDefined();
  await choose(user, "Larson Lane", "Home Quarter");

  const phone = screen.getByLabelText("Phone");
  await user.clear(phone);
  expect(screen.getByText("Still missing: phone")).toBeDefined();
  expect(button("Confirm")).toHaveProperty("disabled", true);
  await user.type(phone, "515-555-0199");

  const visit = farm.visit();
  // The open form still holds the former city. Saving the new phone number must not write that
  // city back, so "Ames" has to survive below.
  visit.change("Enterprise", visit.records.farm, { city: "Ames" });
  // A double click must lead to one notice and one enrollment.
  await user.dblClick(button("Confirm"));
  await waitFor(() => expect(isLeft()).toBe(true));
  expect(notices).toEqual(["Fields successfully enrolled"]);
  // The radio's "false" is stored as a boolean, and the fields keep the order in which they were
  // chosen.
  expect(enrolled()).toEqual([
    {
      details: { has_made_practice_change: false },
      fields: ["Pond Field", "Larson Lane", "Home Quarter"],
    },
  ]);
  expect(farm.records().list("Enterprise")).toMatchObject([{ city: "Ames" }]);
  expect(farm.records().get("Person", visit.person.id)).toMatchObject({
    phone: "515-555-0199",
    role: "admin",
  });
});

describe("in trouble", () => {
  const refused = "An unexpected error occurred";
  const unanswered =
    "There was no answer to your request. Please check your connection and try again.";

  // Each row has a name, the trouble to stage, the notice it causes and the number of mails after
  // both tries. An unheard request did reach the farm and only its answer was lost, so its mail
  // counts and the second try makes 2. In the other rows the first try sends none.
  it.each([
    ["declined", () => farm.refuse("CarbonEnrollment"), refused, 1],
    ["broken", () => farm.fail("CarbonEnrollment"), refused, 1],
    ["unheard", () => farm.loseAnswer("CarbonEnrollment"), unanswered, 2],
    ["unanswered", () => farm.disconnect("CarbonEnrollment"), unanswered, 1],
  ])("ends with the last choice after a first try that was %s", async (_, begin, notice, mails) => {
    const { user } = await openNori();
    await choose(user, "Pond Field", "Home Quarter");
    // Starts the trouble and returns the function that ends it.
    const relent = begin();
    await user.click(button("Confirm"));
    await waitFor(() => expect(notices).toEqual([notice]));
    relent();
    // Confirm is disabled during a save, so the second try has to wait until it can be clicked
    // again.
    await waitFor(() => expect(button("Confirm")).toHaveProperty("disabled", false));
    expect(isLeft()).toBe(false);

    // Drops Pond Field, so that the second try differs from the first. The single record with Home
    // Quarter shows that the last choice holds, even where the first try had already been carried
    // out.
    await user.click(button("Selected Pond Field"));
    await user.click(button("Confirm"));
    await waitFor(() => expect(isLeft()).toBe(true));
    expect(enrolled()).toMatchObject([{ fields: ["Home Quarter"] }]);
    expect(farm.mails).toHaveLength(mails);
  });

  it("says so when somebody else has enrolled the farm meanwhile", async () => {
    const { user } = await openNori();
    await choose(user, "Pond Field");
    // A second session, whose changes the open form has not taken in when the user confirms.
    const { person, records } = farm.visit("manager");
    const field = records.list("Field", { name: "The Half" })[0].id;
    records.create("Enrollment", { client: "nori", fields: [field], person: person.id });
    // The present features are read first, because the update replaces the list and would
    // otherwise lose them.
    const { features } = records.demand<{ features: string[] }>("Enterprise", records.farm);
    records.update("Enterprise", records.farm, { features: [...features, "nori_carbon"] });

    await user.click(button("Confirm"));
    expect(await screen.findByText(/doesn’t qualify for the carbon credit program/)).toBeDefined();
    expect(notices).toEqual(["Somebody else has enrolled your farm meanwhile."]);
    expect(enrolled()).toMatchObject([{ fields: ["The Half"] }]);
  });

  it("shares nothing once the user has left", async () => {
    const { unmount, user } = await openNori();
    await choose(user, "Pond Field");
    // Holds back the answer to the update of the farm, which comes before the request to the
    // partner. That leaves a moment in which the user can go.
    const release = farm.hold("updateEnterprise");
    await user.click(button("Confirm"));
    await waitFor(() => expect(operations()).toContain("updateEnterprise"));
    unmount();
    release();
    // That something does not happen can't be waited for, so the test allows a late request 100 ms
    // to show up.
    await new Promise((resolve) => setTimeout(resolve, 100));
    expect(operations()).not.toContain("CarbonEnrollment");
  });
});

it("offers Indigo to farms with enough land, for enough of it", async () => {
  const { unmount, user } = renderScreen(<IndigoEnrollment />);
  await screen.findByText("Verify your account information");
  // These two together stay below 300 acres; Larson Lane then lifts the sum to the minimum or
  // above.
  await choose(user, "Pond Field", "Home Quarter");
  expect(screen.getByText(/^Still missing: fields of at least 300 acres/)).toBeDefined();
  await choose(user, "Larson Lane");
  expect(screen.queryByText(/300 acres/)).toBeNull();
  unmount();

  // Leaves Pond Field as the only eligible one. It had too little land even together with Home
  // Quarter, so the farm no longer qualifies.
  for (const { id, name } of farm.records().list("Field")) {
    if (name !== "Pond Field") farm.records().update("Field", id, { eligibleCarbonClients: [] });
  }
  renderScreen(<IndigoEnrollment />);
  expect(await screen.findByText(/doesn’t qualify/)).toBeDefined();
});

it("lets a farm join Brantwick Soilvane with an address alone", async () => {
  const { user } = renderScreen(<RegrowEnrollment />);
  await user.click(await screen.findByLabelText(/^By clicking Confirm/));
  const address = screen.getByLabelText(/^Please enter the email address/);
  // Typed in two parts to catch the form with an unfinished address, which must still count as
  // missing.
  await user.type(address, "ruth@");
  expect(screen.getByText("Still missing: your email address")).toBeDefined();
  await user.type(address, "farm.example.com");
  await user.click(button("Confirm"));
  await waitFor(() => expect(isLeft()).toBe(true));
  // Nobody was asked about practice changes or fields here, yet the record carries a plain false
  // and an empty list.
  const details = { contactEmail: "ruth@farm.example.com", has_made_practice_change: false };
  expect(enrolled()).toEqual([{ details, fields: [] }]);
});

it("is not for those who can't speak for the farm", async () => {
  // Replaces the sign-in from beforeEach, and has to come before the screen is rendered.
  await farm.signIn("contributor");
  renderScreen(<NoriEnrollment />);
  expect(await screen.findByText("You do not have access to this feature.")).toBeDefined();
});
