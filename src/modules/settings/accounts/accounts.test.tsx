/*
 * Creates, renames, archives and brings back accounts through the lists and their modal. The farm
 * can lose an answer or refuse a request, which shows what a second try does. The modal's module
 * is imported for nothing but having it loaded before the lists ask for it. Each test starts
 * signed in and without any account.
 */
import { type Farm, openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { screen, waitFor, within } from "@testing-library/react";
import { beforeEach, expect, it } from "vitest";
import { ExpenseAndRevenue } from "./ExpenseAndRevenue";
import "./FinancialAccountAddEditModal";

let farm: Farm;

beforeEach(async () => {
  farm = await openFarm();
  await farm.signIn();
  const records = farm.records();
  // With the farm's own accounts gone, the lists start with their empty text, and a test that adds
  // one account finds a single "Edit" button.
  for (const { id } of records.list("FinancialAccount")) records.remove("FinancialAccount", id);
});

/**
 * Reads the records anew at each call, so it tells what is stored at that moment.
 */
const stored = () => farm.records().list<{ isArchived: boolean; name: string }>("FinancialAccount");

it("creates an account once, though the answer is lost", async () => {
  const { user } = renderScreen(<ExpenseAndRevenue />);
  await screen.findByText("You haven’t created any expense accounts yet");
  await user.click(screen.getByRole("button", { name: "Add expense account" }));
  const dialog = within(await screen.findByRole("dialog", { name: "Create Expense account" }));
  // A new account can't be archived. The pattern leaves out the first letter, so it fits both
  // "Archive" and "Unarchive".
  expect(dialog.queryByRole("button", { name: /rchive/ })).toBeNull();
  const save = dialog.getByRole("button", { name: "Save" });
  // Two spaces are trimmed to an empty name, which counts as missing.
  await user.type(dialog.getByRole("textbox"), "  ");
  expect(save).toHaveProperty("ariaDisabled", "true");
  // Typed after the two spaces, so the field holds "  Fences ", and "Fences" is what must be
  // stored.
  await user.type(dialog.getByRole("textbox"), "Fences ");
  const hear = farm.loseAnswer("CreateAccount");
  await user.click(save);
  // The button is free again once the first try is over; only then can the second click count.
  await waitFor(() => expect(save).toHaveProperty("disabled", false));
  hear();
  await user.click(save);
  expect(await screen.findByText("Fences")).toBeTruthy();
  // The list must match in length too, so a second "Fences" from the repeated try would fail here.
  expect(stored()).toMatchObject([{ isArchived: false, name: "Fences" }]);
});

it("archives an account with its new name, and brings it back", async () => {
  farm.visit().create("FinancialAccount", { accountType: "REVENUE", name: "Hay" });
  const { user } = renderScreen(<ExpenseAndRevenue />);
  await user.click(await screen.findByRole("button", { name: "Edit" }));
  const dialog = within(await screen.findByRole("dialog", { name: "Edit Revenue account" }));
  // Added to the end of "Hay", which gives "Hay rides" once trimmed.
  await user.type(dialog.getByRole("textbox"), " rides ");
  const archive = dialog.getByRole("button", { name: "Archive account" });

  // Updates are refused until `accept` is called, so the first try to archive fails.
  const accept = farm.refuse("UpdateAccount");
  await user.click(archive);
  await waitFor(() => expect(archive).toHaveProperty("disabled", false));
  accept();
  await user.click(dialog.getByRole("button", { name: "Save" }));
  await screen.findByText("Hay rides");
  // Saving the name must not make up for the failed archiving, so the modal has to have set its
  // flag back.
  expect(stored()).toMatchObject([{ isArchived: false }]);

  await user.click(screen.getByRole("button", { name: "Edit" }));
  await user.click(await screen.findByRole("button", { name: "Archive account" }));
  await screen.findByText("No active revenue accounts");
  await user.click(screen.getByRole("button", { name: "Show archived revenue accounts" }));
  // The only account is in the archived list now, so there is still just one "Edit" button.
  await user.click(screen.getByRole("button", { name: "Edit" }));
  await user.click(await screen.findByRole("button", { name: "Unarchive account" }));
  await waitFor(() => expect(screen.queryByText("No active revenue accounts")).toBeNull());
  // With nothing left in the archive, its button is gone as well.
  expect(screen.queryByRole("button", { name: /archived revenue accounts/ })).toBeNull();
});
