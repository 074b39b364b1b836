/*
 * Goes through the ways into and out of an account: signing in, registering, resetting a password,
 * accepting an invitation, changing the user behind an open page and signing out. Forms are filled
 * by label and sent with the Enter key, and then the message, the focus, the address or the
 * server's own view of the user is checked. All tests share one program and its list of mails, so
 * accounts and passwords changed by one test stay changed for the next. Lost connections are made
 * per request with disconnect, which returns the function that ends them.
 */
import type { Page } from "playwright-core";
import { beforeAll, expect, it } from "vitest";
import { openProgram } from "./support/openProgram.ts";

let program: Awaited<ReturnType<typeof openProgram>>;

beforeAll(async () => {
  program = await openProgram();
  return program.close;
});

const fill = async (page: Page, values: Record<string, string>) => {
  for (const [label, text] of Object.entries(values)) {
    // Without the exact match, "Password" would also find "Confirm Password". Filling focuses the
    // field, so the last one in the object has the focus afterwards.
    await page.getByLabel(label, { exact: true }).fill(text);
  }
};
/**
 * Enter goes to whatever has the focus, so a field of the form must have it, usually from the fill
 * before.
 */
const submit = (page: Page) => page.keyboard.press("Enter");
/**
 * innerText waits for the alert to appear. The text is needed to pick one alert, as the page may
 * show others.
 */
const readMessage = (page: Page, start: string) =>
  page.getByRole("alert").filter({ hasText: start }).innerText();
const readHash = (page: Page) => page.evaluate(() => location.hash);
const getFocusedName = (page: Page) =>
  page.evaluate(() => document.activeElement?.getAttribute("name"));
/**
 * Requests made through page.request share the cookies of the page, so this tells who is signed in
 * there.
 */
const readUser = async (page: Page) => (await page.request.get("/v2.0/users/me")).json();
/**
 * Looks at the mails when it is called, so call it only after the page or the server has confirmed
 * the sending.
 */
const lastLink = () => program.mails.at(-1)?.link ?? "";

const refusedLogin =
  "Sorry, we couldn't log you in. Please check your login credentials and try again.";

it("signs a farmer in, after telling what was wrong", async () => {
  const page = await program.visit();
  await page.goto("/");
  await page.getByLabel("Email").waitFor();
  // Typed without a click: this works only if the form has put the focus on the address by itself.
  await page.keyboard.type("ruth");
  await submit(page);
  await page.getByText("Invalid email").waitFor();
  expect(await getFocusedName(page)).toBe("email");

  await fill(page, { Email: "ruth@example.com", Password: "wrong" });
  await submit(page);
  expect(await readMessage(page, "Sorry")).toBe(refusedLogin);
  await expect.poll(() => getFocusedName(page)).toBe("password");

  const reconnect = program.disconnect("POST /v2.0/users/login");
  await fill(page, { Password: "harvest42" });
  await submit(page);
  // A lost connection is expected to give the same message as a wrong password.
  expect(await readMessage(page, "Sorry")).toBe(refusedLogin);
  reconnect();

  // Nothing is typed again, so the form must have kept both values through the failure.
  await submit(page);
  await page.getByRole("link", { name: "Fields" }).waitFor();
  expect(await readHash(page)).toBe("#fields");
});

it("creates an account on a phone, and goes on to the survey", async () => {
  const page = await program.visit({ width: 375 });
  await page.goto("/#login");
  await page.getByText("Create an account").click();
  await page.getByRole("button", { name: "Create account" }).click();
  // Counted at once, without waiting: an empty form has to show all four messages right after the
  // click, with the focus on the first field concerned.
  expect(await page.getByText("Required").count()).toBe(4);
  expect(await getFocusedName(page)).toBe("first_name");

  await fill(page, { "First name": "Nora", "Last name": "Lind", "Postal code": "50010" });
  await fill(page, { "Phone number": "515-555-0199", Password: "planting7" });
  // This address already has an account. After the refusal only the address is replaced, so the
  // other fields must still be filled.
  await fill(page, { Email: "ruth@example.com" });
  await submit(page);
  expect(await readMessage(page, "Registration failed")).toContain("already registered");

  await fill(page, { Email: "nora@example.com" });
  await submit(page);
  await expect.poll(() => readHash(page)).toBe("#fields/survey");
  expect(await readUser(page)).toMatchObject({ email: "nora@example.com" });
});

it("replaces a forgotten password through a link that works once", async () => {
  const page = await program.visit();
  await page.goto("/#login");
  await page.getByText("Did you forget your password?").click();
  await fill(page, { "Your Email": "who@example.com" });
  await submit(page);
  expect(await readMessage(page, "There was")).toBe("There was an issue processing the request.");
  await fill(page, { "Your Email": "marcus@example.com" });
  await submit(page);
  await page.getByText("We've sent password reset instructions to marcus@example.com.").waitFor();
  await page.getByRole("button", { name: "Return to login" }).click();
  await page.getByText("Sign in to Graindel Zuvu").waitFor();

  // Kept for later, since the same link is opened a second time at the end.
  const link = lastLink();
  await page.goto(link);
  await fill(page, { "New Password": "a new one", "Confirm Password": "another one" });
  await submit(page);
  await page.getByText("Passwords do not match.").waitFor();
  expect(await getFocusedName(page)).toBe("password_confirm");

  // Cuts off only the request for this link, whose last part after the final slash is also the end
  // of the request's address.
  const reconnect = program.disconnect(`POST /v2.0/users/password/reset/${link.split("/").at(-1)}`);
  await page.getByLabel("Confirm Password").fill("a new one");
  await submit(page);
  expect(await readMessage(page, "Sorry")).toContain("Please try again");
  reconnect();
  // Typing makes the next attempt possible.
  await page.getByLabel("Confirm Password").fill("a new on");
  // The first fill leaves out one letter, so that this one is a real change although the password
  // ends up as before.
  await page.getByLabel("Confirm Password").fill("a new one");
  await submit(page);
  await expect.poll(() => readHash(page)).toBe("#fields");

  // A second page has no memory of the first, so the refusal must come from the server's knowledge
  // of the used link.
  const other = await program.visit();
  await other.goto(link);
  await fill(other, { "New Password": "a new one", "Confirm Password": "a new one" });
  await submit(other);
  expect(await readMessage(other, "The password reset link")).toContain("has expired");
});

it("takes an invited person in, also where somebody else is signed in", async () => {
  const page = await program.visit({ email: "ruth@example.com" });
  const person = { first_name: "Ina", last_name: "Vik", email: "ina@example.com", role: "manager" };
  // Sent with the cookies of the page, so it is the signed-in user who invites. Its answer is
  // awaited before the mail is looked up.
  await page.request.post("/v2.0/api/people", { data: person });
  await page.goto(lastLink());
  await fill(page, { "Create Password": "planting7", "Retype Password": "planting7" });
  // What the page knows of the other person's farm must go.
  const reload = page.waitForEvent("load");
  await submit(page);
  // A change of the hash alone fires no load event, so this proves that the document was loaded
  // anew.
  await reload;
  await page.getByRole("button", { name: "User menu" }).click();
  await page.getByText("Ina Vik").waitFor();
  expect(await readHash(page)).toBe("#fields?new=true");
});

it("stores nothing in the farm of whoever signs in in another tab", async () => {
  const page = await program.visit({ email: "ruth@example.com" });
  await page.goto("/#fields");
  const field = page.getByRole("article", { name: "Both Banks" });
  await field.getByRole("button", { name: "More options" }).click();
  await page.getByRole("button", { name: "Edit field attributes" }).click();
  await page.getByLabel("Name").fill("Somebody else's");

  const data = { email: "carl@example.com", password: "harvest42" };
  // Signs another user in under the open page, since both share their cookies. The page still
  // shows the first farm, just as it would after a sign-in in another tab.
  expect((await page.request.post("/v2.0/users/login", { data })).ok()).toBe(true);
  await page.getByRole("button", { name: "Save field details" }).click();
  await page.getByText("to log in again").waitFor();
  await page.reload();
  await page.getByRole("link", { name: "Fields" }).waitFor();
  // The changed name must not have landed among the second user's fields.
  expect(await page.getByText("Somebody else's").count()).toBe(0);
});

it("lets nobody in without a password after a sign-out that the server has not heard of", async () => {
  const page = await program.visit({ email: "ruth@example.com" });
  await page.goto("/#fields");
  const reconnect = program.disconnect("GET /v2.0/users/logout");
  await page.getByRole("button", { name: "User menu" }).click();
  await Promise.all([
    page.waitForEvent("load"),
    page.getByRole("button", { name: "Sign out" }).click(),
  ]);
  // The server never got the sign-out, so its session still holds. The page must keep the farm
  // closed all the same.
  expect((await page.request.get("/v2.0/users/me")).ok()).toBe(true);
  // Gives a page that wrongly lets the user back in the time to do so, as count() below doesn't
  // wait.
  await page.waitForTimeout(1000);
  expect(await page.getByRole("link", { name: "Fields" }).count()).toBe(0);

  reconnect();
  await page.reload();
  await page.getByLabel("Email").waitFor();
  // With the connection back, the reload must have ended the session on the server too, not just
  // on the screen.
  expect((await page.request.get("/v2.0/users/me")).status()).toBe(403);
});
