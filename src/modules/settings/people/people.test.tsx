/*
 * Tests the page of people against a test farm: an invitation sent again after a lost answer, the
 * limits of a manager's rights, and access for somebody stored without an email. A fresh farm is
 * opened before each test, and the results are checked on the screen as well as in the records.
 * The bare import of PersonDialog loads that module beforehand, so the page's own dynamic import
 * need not wait for it.
 */
import { type Farm, openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { screen, waitFor, within } from "@testing-library/react";
import { beforeEach, expect, it } from "vitest";
import type { PersonFields } from "../../../../server/session/person.ts";
import { Users } from "./Users";
import "./PersonDialog";

let farm: Farm;

beforeEach(async () => {
  farm = await openFarm();
});

const named = (firstName: string) => farm.records().list<PersonFields>("Person", { firstName });
/**
 * Counts aria-disabled as well, since a button marked that way does not match :disabled.
 */
const isDisabled = (name: string) =>
  screen.getByRole("button", { name }).matches(":disabled, [aria-disabled=true]");

it("invites a person once, though the first answer is lost", async () => {
  await farm.signIn();
  const { user } = renderScreen(<Users />);
  await user.click(await screen.findByRole("button", { name: "+ Add Contributor" }));
  const dialog = within(await screen.findByRole("dialog", { name: "Add person" }));
  // The spaces are typed on purpose: the record is looked up as "Ida" further down.
  await user.type(dialog.getByLabelText("First name"), " Ida ");
  await user.type(dialog.getByLabelText("Last name"), "Holm");
  await user.type(dialog.getByLabelText("Email"), "ida@example.com");
  const save = dialog.getByRole("button", { name: "Add person" });

  const hear = farm.loseAnswer("POST /v2.0/api/people");
  await user.click(save);
  // Save being enabled again shows that the first attempt is over. The second then goes out with
  // another role, manager in place of contributor.
  await waitFor(() => expect(save).toHaveProperty("disabled", false));
  hear();
  await user.selectOptions(dialog.getByLabelText("Role"), "manager");
  await user.click(save);
  await screen.findByRole("dialog", { name: "Add another person to your farm?" });
  expect(screen.getByText(/An invitation was sent to/).textContent).toContain("ida@example.com");
  // An expected array has to match in length too, so a second Ida left by the repeated request
  // would fail here.
  expect(named("Ida")).toMatchObject([{ enabled: true, isFinancial: false, role: "manager" }]);
  expect(farm.mails).toHaveLength(1);

  await user.click(screen.getByRole("button", { name: "Yes" }));
  expect(await screen.findByRole("combobox", { name: "Role" })).toHaveProperty("value", "manager");
});

it("lets a manager change everybody but admins", async () => {
  await farm.signIn("manager");
  const { user } = renderScreen(<Users />);
  await user.click(await screen.findByRole("button", { name: "Edit Ana Ortiz" }));
  // A manager may neither add an admin nor edit one, but may add somebody without access.
  expect(["+ Add Admin", "Edit Carl Halvorsen", "+ Add No Access"].map(isDisabled)).toEqual([
    true,
    true,
    false,
  ]);
  expect(screen.queryByText(/Priya/)).toBeNull();
  await user.selectOptions(await screen.findByLabelText("Role"), "no_access");
  await user.click(screen.getByRole("button", { name: "Save" }));
  await waitFor(() => expect(named("Ana")).toMatchObject([{ enabled: false, role: "no_access" }]));
  await waitFor(() => expect(screen.queryByRole("dialog")).toBeNull());
});

it("gives access to somebody whose address was not known", async () => {
  await farm.signIn();
  const worker = { email: "", firstName: "Otto", lastName: "Lind", role: "no_access" };
  farm.visit().create("Person", { ...worker, name: "Otto Lind" });
  const { user } = renderScreen(<Users />);
  await user.click(await screen.findByRole("button", { name: "Edit Otto Lind" }));
  await user.selectOptions(await screen.findByLabelText("Role"), "contributor");
  // A contributor needs an email, so the new role alone does not enable the button.
  expect(isDisabled("Save")).toBe(true);
  expect(screen.getByLabelText("First name")).toHaveProperty("disabled", true);
  await user.type(screen.getByLabelText("Email"), "otto@example.com");
  await user.click(screen.getByRole("button", { name: "Save" }));
  await waitFor(() =>
    expect(named("Otto")).toMatchObject([{ email: "otto@example.com", role: "contributor" }]),
  );
  // The invitation also goes out when a stored person is given access, not just when one is added.
  expect(farm.mails).toHaveLength(1);
});
