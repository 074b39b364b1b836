/*
 * Runs the whole `FieldAdd` page against a test farm, to check who gets in, what an edit sends and
 * what becomes of unsaved changes on the ways out. `History` is stubbed, so leaving shows as a
 * call of `back` while the page stays drawn. Each test gets its own farm and signs in before it
 * renders, because the role decides whether the page appears.
 */
import { type Farm, openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { screen, waitFor } from "@testing-library/react";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { settleGivenUp } from "@/lib/ajax";
import { History } from "@/lib/history";
import { FieldAdd } from "./FieldAdd";

const navigate = vi.spyOn(History, "navigate").mockReturnValue(true);
const back = vi.spyOn(History, "back").mockReturnValue(undefined);
let farm: Farm;

beforeEach(async () => {
  farm = await openFarm();
});
// Clears the recorded calls but keeps the stubs. Otherwise `toHaveBeenCalledOnce` would count the
// calls of earlier tests too.
afterEach(() => {
  vi.clearAllMocks();
});

/**
 * Gives undefined when no field bears the name, which the last test uses to tell whether a rename
 * got through.
 */
const findField = (name: string) => farm.records().list("Field", { name })[0];
const press = (name: string) => screen.findByRole("button", { name }).then((it) => it.click());

it.each(["contributor", "marketing_advisor", "brantwick_admin"] as const)(
  "sends a %s back to the fields, before anything is asked",
  async (role) => {
    await farm.signIn(role);
    renderScreen(<FieldAdd />);
    await waitFor(() =>
      expect(navigate).toHaveBeenCalledWith("fields", { replace: true, trigger: true }),
    );
    expect(document.getElementById("map-container")).toBeNull();
    // The redirect replaces `FieldAddRecords`, whose queries therefore never start.
    expect(farm.requests.map(({ operation }) => operation)).not.toContain("getFieldStats");
  },
);

it("changes a field's name and boundary, and nothing else of it", async () => {
  await farm.signIn();
  const { id } = findField("Pond Field");
  const { user } = renderScreen(<FieldAdd id={id} />);
  const name = await screen.findByLabelText("What do you call this field?");
  expect(screen.queryByText(/harvest/)).toBeNull();

  await user.clear(name);
  expect(screen.getByRole("button", { name: "Save My Field" }).ariaDisabled).toBe("true");
  // The space before Enter is deliberate input: `toValues` trims the name, so "Pond 160" is
  // stored.
  await user.type(name, "Pond 160 {Enter}");
  await waitFor(() => expect(back).toHaveBeenCalledOnce());

  const sent = farm.requests.find(({ operation }) => operation === "updateField")?.body;
  const { acreage, geometry } = findField("Pond 160");
  expect(sent).toMatchObject({
    variables: {
      field: { acreage, geometry, geometricCircumference: null, id, name: "Pond 160" },
    },
  });
});

it("asks before changes are given up", async () => {
  await farm.signIn();
  const { user } = renderScreen(<FieldAdd id={findField("Willow Bend").id} />);
  // One typed letter sets `hasChanged`. Without it, Cancel would go back at once and no dialog
  // would open.
  await user.type(await screen.findByLabelText("What do you call this field?"), "!");

  await press("Cancel");
  await screen.findByRole("dialog", { name: "Discard Changes?" });
  await press("Keep Editing");
  expect(back).not.toHaveBeenCalled();
  expect(screen.getByDisplayValue("Willow Bend!")).toBeTruthy();

  await press("Back");
  await press("Yes, Discard Changes");
  await waitFor(() => expect(back).toHaveBeenCalledOnce());
});

it("asks also when the browser's own button leads away", async () => {
  await farm.signIn();
  // Must be set before the change, as the guard remembers the address it finds when the draft
  // becomes unsaved.
  window.location.hash = "#fields/add";
  const { user } = renderScreen(<FieldAdd id={findField("Willow Bend").id} />);
  await user.type(await screen.findByLabelText("What do you call this field?"), "!");

  window.location.hash = "#fields";
  await press("Keep Editing");
  expect(window.location.hash).toBe("#fields/add");
  // `stay` has restored the address and ended the first question, so the same move is asked about
  // again.
  window.location.hash = "#fields";
  await press("Yes, Discard Changes");
  await waitFor(() => expect(window.location.hash).toBe("#fields"));
});

// An existing field never gets a `storedId`, so only two of the three messages can appear: a lost
// answer sets `isUncertain`, a refusal doesn't.
it.each([
  ["refuse", /^Changes you made to your field will not be saved/],
  ["loseAnswer", /may not have been saved/],
] as const)("says what becomes of changes whose save has failed: %s", async (trouble, text) => {
  await farm.signIn();
  const { user } = renderScreen(<FieldAdd id={findField("Willow Bend").id} />);
  farm[trouble]("updateField");
  await user.type(await screen.findByLabelText("What do you call this field?"), "!{Enter}");
  const save = screen.getByRole("button", { name: "Save My Field" });
  // The failed save must have ended first, as `leave` asks nothing while one is running.
  await waitFor(() => expect(save.matches(":disabled")).toBe(false));
  await press("Cancel");
  await screen.findByText(text);
  await press("Yes, Discard Changes");
});

it("leaves once, and stores nothing, when the user cancels before the answer", async () => {
  await farm.signIn();
  // The page still knows "Willow Bend" as the test before this one has changed it.
  const arrive = farm.hold("updateField");
  const { user, unmount } = renderScreen(<FieldAdd id={findField("Both Banks").id} />);
  await user.type(await screen.findByLabelText("What do you call this field?"), "!{Enter}");
  // Cancel has to fall between the request and its answer.
  await expect.poll(() => farm.requests.at(-1)?.operation).toBe("updateField");
  await press("Cancel");
  expect(back).toHaveBeenCalledOnce();
  unmount();
  await settleGivenUp();
  arrive();
  // An ignored answer gives no signal to wait for, so a late one gets 50 ms to do harm.
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(findField("Both Banks")).toBeTruthy();
  // A second call would mean that `onUpdated` ran although `giveUp` had cleared the awaited draft.
  expect(back).toHaveBeenCalledOnce();
});
