/*
 * Runs the personal settings against a test farm and acts on them as a user would. The results are
 * read from the alerts on the page, from the toast channel and from the farm's records. Each test
 * opens a farm of its own and signs in before it draws the page, so none depends on what another
 * has changed.
 */
import { type Farm, openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { screen, waitFor, within } from "@testing-library/react";
import type { UserEvent } from "@testing-library/user-event";
import { beforeEach, expect, it, onTestFinished, vi } from "vitest";
import { EventChannel } from "@/lib/channel";
import { PersonalSettings } from "./PersonalSettings";

let farm: Farm;

beforeEach(async () => {
  farm = await openFarm();
  // The last test looks for a button named "Delete account", which an administrator would not see.
  await farm.signIn("contributor");
});

/**
 * Replaces the text of the fields with the given labels, in the order of the entries.
 */
const type = async (user: UserEvent, texts: Record<string, string>) => {
  for (const [label, text] of Object.entries(texts)) {
    const input = screen.getByLabelText(label);
    await user.clear(input);
    await user.type(input, text);
  }
  // Typing into the next field leaves the one before. The last one needs the Tab, so that each has
  // been left before the messages are read.
  await user.tab();
};
/**
 * Gives an empty list when there is no alert, so a test can also check that nothing is wrong.
 */
const messages = () => screen.queryAllByRole("alert").map(({ textContent }) => textContent);

it("changes the password, also when the answer to the first try is lost", async () => {
  const [warn, takeBack] = [vi.fn(), vi.fn()];
  // What `on` returns is run when the test ends, so the listeners don't reach into the next one.
  onTestFinished(EventChannel.getChannel("toast").on("warn", warn));
  onTestFinished(EventChannel.getChannel("toast").on("settled", takeBack));
  const { user } = renderScreen(<PersonalSettings />);
  const change = await screen.findByRole("button", { name: "Change Password" });
  const [current, next, again] = ["Current Password", "New Password", "Retype Password"];
  await user.click(change);
  expect(messages()).toEqual([current, next, again].map((name) => `${name} is a required field`));
  // "harvest" has 7 characters and no number, but only the first broken rule is told, the one
  // about length.
  await type(user, { [current]: "wrong", [next]: "harvest", [again]: "other" });
  expect(messages()).toEqual([
    "New Password must be at least 8 characters",
    "Passwords must match.",
  ]);
  // Now both new passwords read "other". The mismatch goes although the repeated field wasn't
  // touched, so it must be checked again with the new password.
  await type(user, { [next]: "other" });
  expect(messages()).toEqual(["New Password must be at least 8 characters"]);
  await type(user, { [current]: "harvest 43", [next]: "harvest 43" });
  expect(messages()).toEqual([
    "New Password can not be the same as the old password.",
    "Passwords must match.",
  ]);
  // All rules of the form are met now, so only the server can find the current password wrong.
  await type(user, { [current]: "wrong", [again]: "harvest 43" });
  expect(messages()).toEqual([]);
  await user.click(change);
  await screen.findByText("Current Password is incorrect.");

  await type(user, { [current]: "harvest42" });
  // The answer to this request is lost until `hear` is called.
  const hear = farm.loseAnswer("POST /v2.0/users/password/update");
  await user.click(change);
  const notice = { message: expect.stringContaining("There was no answer") };
  await waitFor(() => expect(warn).toHaveBeenCalledWith(notice));
  // The warning has to stand until the user tries again.
  expect(takeBack).not.toHaveBeenCalled();
  hear();
  // Sends the same passwords once more, the old one included. The emptied field shows that the try
  // was accepted and the form replaced.
  await user.click(change);
  await waitFor(() => expect(screen.getByLabelText(current)).toHaveProperty("value", ""));
  // Moves the focus out of the fresh form, which must not complain about fields that nobody has
  // filled in yet.
  await user.click(screen.getByLabelText("First name"));
  expect(messages()).toEqual([]);
  // Three tries reached the server, but only the last had a warning to take back.
  expect(takeBack.mock.calls).toEqual([[notice]]);
});

it("asks who was invited for a phone number, as nothing is saved without one", async () => {
  const { id } = farm.records().list("Person", { email: "ana@example.com" })[0]!;
  // Emptied before the page is drawn, so the form starts with a person who has no number.
  farm.records().update("Person", id, { phone: "" });
  const { user } = renderScreen(<PersonalSettings />);
  await screen.findByText("Phone is a required field");
  await type(user, { Phone: "515-555-0199" });
  await user.click(screen.getByRole("button", { name: "Save Changes" }));
  await waitFor(() =>
    expect(farm.records().get("Person", id)).toMatchObject({ phone: "515-555-0199" }),
  );
  // The field locks once the user has been read again and has a valid number.
  await waitFor(() => expect(screen.getByLabelText("Phone")).toHaveProperty("disabled", true));
});

it("corrects the user's name, and asks for a word before the account goes", async () => {
  const { user } = renderScreen(<PersonalSettings />);
  await screen.findByLabelText("First name");
  // The spaces around the name must be gone in the stored record.
  await type(user, { "First name": " Anna " });
  await user.click(screen.getByRole("button", { name: "Save Changes" }));
  await waitFor(() => expect(farm.records().list("Person", { firstName: "Anna" })).toHaveLength(1));

  await user.click(await screen.findByRole("button", { name: "Deactivate Account" }));
  const dialog = within(screen.getByRole("dialog"));
  const confirm = dialog.getByRole("button", { name: "Delete account" });
  // The space at the end makes the word wrong; Backspace then leaves exactly "DELETE". The test
  // doesn't press the button, so no account is deleted.
  await user.type(dialog.getByRole("textbox"), "DELETE ");
  expect(confirm).toHaveProperty("disabled", true);
  await user.type(dialog.getByRole("textbox"), "{Backspace}");
  expect(confirm).toHaveProperty("disabled", false);
});
