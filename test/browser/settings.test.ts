/*
 * Follows one contributor from the invitation to the deleted account, with one page for the owner
 * and another for the worker. The steps build on each other: the owner's form produces a mail, and
 * its link lets the worker set a password and enter. After that the worker is refused the list of
 * users, deletes the account and must find only the sign-in form on the way back.
 */
import type { Page } from "playwright-core";
import { beforeAll, expect, it } from "vitest";
import { openProgram } from "./support/openProgram.ts";

let program: Awaited<ReturnType<typeof openProgram>>;

beforeAll(async () => {
  program = await openProgram();
  return program.close;
});

const press = (page: Page, name: string) => page.getByRole("button", { name, exact: true }).click();

it("lets an invited worker in, until the account is deleted", async () => {
  const owner = await program.visit({ email: "ruth@example.com" });
  await owner.goto("/#settings/users");
  await press(owner, "+ Add Contributor");
  await owner.getByLabel("First name").fill("Wanda");
  await owner.getByLabel("Last name").fill("Holm");
  await owner.getByLabel("Email").fill("wanda@example.com");
  await press(owner, "Add person");
  await owner.getByText("An invitation was sent to").waitFor();

  const worker = await program.visit({ width: 375 });
  // Takes the newest mail at this moment, which is why the owner's page has to confirm the sending
  // first.
  await worker.goto(program.mails.at(-1)?.link ?? "");
  const passwords = worker.locator("input[type=password]");
  await passwords.first().fill("planting 2027");
  await passwords.last().fill("planting 2027");
  await worker.keyboard.press("Enter");
  await worker.getByRole("heading", { name: /^Fields/ }).waitFor();
  // Going there by address shows that the page itself refuses, whatever the menu offers.
  await worker.goto("/#settings/users");
  await worker.getByText("You do not have access to this feature.").waitFor();

  await worker.goto("/#settings");
  await press(worker, "Deactivate Account");
  await worker.getByRole("dialog").getByRole("textbox").fill("DELETE");
  await press(worker, "Delete account");
  await worker.getByRole("heading", { name: "Your account has been deleted." }).waitFor();
  // count() doesn't wait, so it is only meaningful after the heading has appeared.
  expect(await worker.getByRole("navigation").count()).toBe(0);
  await worker.goBack();
  await worker.getByRole("button", { name: "Sign in" }).waitFor();
});
