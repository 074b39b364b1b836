/*
 * Runs the person dialog against a farm opened anew for each test, and checks when it looks up an
 * address, when it saves and which fields can be edited. The open helper signs in, draws the
 * dialog and hands back its save button. The tests then type and click, and count the calls of
 * onSave and the lookup requests that the farm has recorded.
 */
import { type Farm, openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { screen, waitFor } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import type { Role } from "../../../server/session/person.ts";
import { AddEditUserModal, type PersonValues } from ".";

let farm: Farm;
const onSave = vi.fn();
const lookup = "POST /v2.0/lookup/enterprise";

beforeEach(async () => {
  farm = await openFarm();
  onSave.mockReset();
});

const open = async (data: PersonValues, { isEditingSelf = false, role = "admin" as Role } = {}) => {
  // Signing in comes before drawing, as the form reads the current user's role to decide whether
  // Admin can be chosen.
  await farm.signIn(role);
  const isNew = !data.id;
  const { user } = renderScreen(
    <AddEditUserModal
      {...{ data, isEditingSelf, isNew, onSave }}
      giveUp={() => {}}
      onCancel={() => {}}
    />,
  );
  await screen.findByLabelText("First name");
  const button = screen.getByRole<HTMLButtonElement>("button", {
    name: isNew ? "Add person" : "Save",
  });
  return { button, user };
};
const field = (label: string) => screen.getByLabelText<HTMLInputElement>(label);
const lookups = () => farm.requests.filter(({ operation }) => operation === lookup).length;

it("adds a person whose address is free", async () => {
  const { button, user } = await open({ role: "contributor" });
  // A lone space counts as empty, because the values are trimmed before they are checked. The
  // button therefore still reports itself as disabled below, with the other fields filled.
  await user.type(field("First name"), " ");
  await user.type(field("Last name"), "Holm");
  await user.type(field("Email"), "ruth@example.com");
  expect(button.ariaDisabled).toBe("true");
  await user.type(field("First name"), "Ida");
  await user.click(button);
  await screen.findByText("Unable to add person");
  const help = screen.getByRole("link", { name: "Contact Customer Success" });
  expect(decodeURIComponent(help.getAttribute("href") ?? "")).toContain(
    '\n "Someone has already signed up for',
  );
  // The refused address ends the try before onSave, and the button works again for the next one.
  expect([onSave.mock.calls.length, button.disabled]).toEqual([0, false]);

  await user.clear(field("Email"));
  expect(screen.queryByText("Unable to add person")).toBeNull();
  await user.type(field("Email"), "ida@example.com");
  await user.click(button);
  await waitFor(() => expect(onSave).toHaveBeenCalledOnce());
  expect(onSave.mock.calls[0]?.[0]).toMatchObject({ email: "ida@example.com", lastName: "Holm" });
});

it("says what is wrong with an address before it saves", async () => {
  const { button, user } = await open({ role: "contributor", firstName: "Ida", lastName: "Holm" });
  await user.type(field("Email"), "ida@example");
  await user.click(button);
  expect(screen.getByText("Email must be a valid email")).toBeDefined();
  // The format check comes first, so a malformed address costs no lookup.
  expect([onSave.mock.calls.length, lookups()]).toEqual([0, 0]);
  await user.type(field("Email"), ".com");
  expect(screen.queryByText("Email must be a valid email")).toBeNull();
  await user.click(button);
  await waitFor(() => expect(onSave).toHaveBeenCalledOnce());
});

it("asks nobody for a person without access", async () => {
  const { button, user } = await open({ role: "no_access", firstName: "Ida", lastName: "Holm" });
  await user.click(button);
  expect([onSave.mock.calls.length, lookups()]).toEqual([1, 0]);
});

const stored = {
  id: 7,
  role: "manager",
  firstName: "Ida",
  lastName: "Holm",
  email: "i@example.com",
};

// Each row holds the title, isEditingSelf, whether Email and Role are disabled, and the photo
// label expected, with null for none.
it.each([
  ["others only the role", false, [true, false], null],
  ["the user everything else", true, [false, true], "Photo (optional)"],
])("lets a manager change of %s", async (_, isEditingSelf, disabled, photo) => {
  const { button, user } = await open(stored, { isEditingSelf, role: "manager" });
  expect([field("Email").disabled, field("Role").disabled]).toEqual(disabled);
  expect(screen.queryByText("Photo (optional)")?.textContent ?? null).toBe(photo);
  expect(screen.getByRole<HTMLOptionElement>("option", { name: "Admin" }).disabled).toBe(true);
  await user.click(button);
  // An unchanged address needs no lookup. The brackets stand for the list of calls, the arguments
  // of the one call, and the person.
  expect([onSave.mock.calls, lookups()]).toEqual([[[stored]], 0]);
});
