/*
 * Runs the activity types screen against a test farm and checks both the dialogs and the records
 * that result. `beforeEach` opens a new farm, and each test signs in before `open` renders the
 * screen, since the role decides what is shown. `open` hands back queries bound to the dialog,
 * while `named` looks up what the farm has stored.
 */
import { type Farm, openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { screen, waitFor, within } from "@testing-library/react";
import { beforeEach, expect, it } from "vitest";
import { ActivityTypes } from "./ActivityTypes";
import "./ActivityTypeAddEditModal";

let farm: Farm;

beforeEach(async () => {
  farm = await openFarm();
});

/**
 * Finds the button by the text in its row. The text may sit inside the button itself, or beside it
 * under the same parent; in the second case the parent must hold exactly one button, as
 * `getByRole` throws otherwise.
 */
const open = async (button: string, title: string) => {
  const { user } = renderScreen(<ActivityTypes />);
  const row = await screen.findByText(button);
  const opener = row.closest("button") ?? within(row.parentElement!).getByRole("button");
  await user.click(opener);
  return { dialog: within(await screen.findByRole("dialog", { name: title })), user };
};
const named = (name: string) => farm.records().list("ActivityType", { name });

it("adds a kind of work with its cost, once all is right, and though the answer is lost", async () => {
  await farm.signIn();
  const { dialog, user } = await open("Add activity type", "Add activity type");
  const save = dialog.getByRole("button", { name: "Save" });
  // Saving the untouched form brings the message twice, for the name and the category. The cost
  // may stay empty.
  await user.click(save);
  expect(await dialog.findAllByText("This field is required")).toHaveLength(2);

  // The odd capitals matter: names are compared in lower case, so this one still counts as taken.
  await user.type(dialog.getByLabelText("Name"), "aerial SEEDING");
  await user.selectOptions(dialog.getByLabelText("Category"), "Planting");
  await user.click(save);
  await dialog.findByText("This activity name already exists");

  // Typing appends to what the field holds, which gives "aerial SEEDING by drone", a name that is
  // free.
  await user.type(dialog.getByLabelText("Name"), " by drone");
  await user.type(dialog.getByLabelText("Operational cost"), "-5");
  await user.tab();
  await dialog.findByText("Enter a positive value");
  expect(save).toHaveProperty("ariaDisabled", "true");
  await user.clear(dialog.getByLabelText("Operational cost"));
  await user.type(dialog.getByLabelText("Operational cost"), "12.5");
  const recover = farm.loseAnswer("createActivityType");
  await user.click(save);
  await screen.findByText("aerial SEEDING by drone · $12.50 / ac");
  recover();
  // Saves again after the answer to the first request was lost. `toMatchObject` also compares the
  // length of the array, so the lookup below fails if the second attempt leaves another record
  // with this name.
  await user.click(save);
  await waitFor(() => expect(screen.queryByRole("dialog")).toBeNull());
  expect(named("aerial SEEDING by drone")).toMatchObject([{ category: "PLANTING" }]);
});

it("keeps the name of a built-in kind, and hides its cost from those who may not see it", async () => {
  await farm.signIn("manager");
  const { dialog, user } = await open("Harvesting", "Edit activity type");
  expect(dialog.getByLabelText("Name")).toHaveProperty("disabled", true);
  expect(dialog.queryByLabelText("Operational cost")).toBeNull();
  await user.click(dialog.getByRole("button", { name: "Archive activity type" }));
  await waitFor(() => expect(named("Harvesting")).toMatchObject([{ isArchived: true }]));
  await waitFor(() => expect(screen.getAllByText("(Archived)")).toHaveLength(2));
});
