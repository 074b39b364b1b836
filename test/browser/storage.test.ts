/*
 * Tests grain storage and the forms around it: bins, loads going in and out, and the lists of
 * choices in the dialogs. A fresh page is opened before each test and kept in a shared variable,
 * which the helpers press, choose and loseAnswer use. The program behind it is started once, so
 * bins and loads made by one test remain for the following ones. Several tests disturb saving on
 * purpose, with double clicks, lost answers or a failing server, and then check that the amount or
 * the form is still right.
 */
import type { Page } from "playwright-core";
import { beforeAll, beforeEach, expect, test } from "vitest";
import { openProgram } from "./support/openProgram.ts";

let program: Awaited<ReturnType<typeof openProgram>>;
let page: Page;

beforeAll(async () => {
  program = await openProgram();
  return program.close;
});
beforeEach(async () => {
  page = await program.visit({ email: "ruth@example.com" });
  // Vitest calls this after each test. It closes only this page's context, so a test that makes
  // another visit has to close that one itself.
  return () => page.context().close();
});

/**
 * Playwright ignores exact for a regular expression, so a pattern needs its own ^ and $ to match
 * the whole name.
 */
const press = (name: string | RegExp) => page.getByRole("button", { name, exact: true }).click();
const isDone = () => page.getByRole("dialog").waitFor({ state: "detached" });
/**
 * Opens the list with the keyboard and picks the first option that fits. With a category the list
 * is first switched to it, since the option may not be shown before.
 */
const choose = async (label: string, option: string | RegExp, category?: string) => {
  const field = page.getByRole("dialog").getByLabel(label, { exact: true });
  await field.focus();
  await field.press("ArrowDown");
  if (category) await page.getByRole("dialog").getByText(category, { exact: true }).click();
  await page.getByRole("option", { name: option }).first().click();
};
/** Once the server has acted. */
const loseAnswer = () =>
  page.route(
    "**/api/inventory_transactions",
    async (route) => {
      // The load is stored before the page sees a failure. Only one request is treated so, thus a
      // repeated one gets through, and it must not count the load twice.
      await route.fetch();
      await route.abort();
    },
    { times: 1 },
  );

test("a harvest goes into a new bin, and half of it to town", async () => {
  await page.goto("/#inventory");
  await press("Add storage");
  await page.getByLabel("Name").fill("Harvest bin");
  await page.getByLabel("Capacity").fill("5000");
  await page.getByLabel("Group").fill("Yard");
  // The second click must not make a second bin, as the link below has to be the only one of its
  // name.
  await page.getByRole("button", { name: "Save Storage" }).dblclick();
  await page.getByRole("link", { name: "Harvest bin Empty" }).click();

  const balance = (bushels: number) => page.getByText(`${bushels} bu`, { exact: true }).first();
  const logLoad = async (amount: string, unit: string) => {
    await press(/^Log Load$/);
    await page.getByLabel("Amount").fill(amount);
    await choose("Unit", unit);
  };
  // The last number is what the bin holds after the load: 300 bushels, then 28000 pounds at 56
  // pounds per bushel, which is 500 more, so 800.
  for (const [field, amount, unit, held] of [
    [/^Home Quarter/, "300", "bushels", 300],
    [/^Schoolhouse/, "28000", "pound", 800],
  ] as const) {
    await logLoad(amount, unit);
    // Only the first load names the crop. For the second one the bin already holds corn.
    if (held === 300) await choose("Commodity", "Corn");
    await choose("Source", field, "Crops");
    await loseAnswer();
    await page.getByRole("button", { name: "Save", exact: true }).dblclick();
    await isDone();
    await balance(held).waitFor();
  }

  await logLoad("400", "bushels");
  await choose("Destination", /^Prairie Ethanol/, "Buyers");
  await press("Save");
  await isDone();
  // 800 less the 400 that went to the buyer.
  await balance(400).waitFor();

  // Deleting the second harvest leaves 300 in and 400 out. That would be 100 below nothing, but
  // the page must show 0.
  await page.getByText("28000 lb").click();
  await press("Delete");
  await press("Continue");
  await isDone();
  // What left the bin is more than came, so nothing is there.
  await balance(0).waitFor();
});

test("an editor with an address opens over the page, and leads back to it", async () => {
  await page.goto("/#inventory");
  await page.getByRole("link", { name: /^Bin 3/ }).click();
  await page.getByRole("link", { name: "edit" }).click();
  await page.getByLabel("Name").fill("Bin 33");
  await press("Save Storage");
  await page.getByRole("heading", { name: "Bin 33" }).waitFor();
  expect(page.url()).toMatch(/#inventory\/bin\/\d+$/);

  await page.getByRole("link", { name: "edit" }).click();
  await page.getByText("Edit Storage").waitFor();
  // The editor has an address of its own, so it has to open again after a reload, and one step
  // back must still lead to the bin.
  await page.reload();
  await page.getByLabel("Name").waitFor();
  await page.goBack();
  await page.getByRole("heading", { name: "Bin 33" }).waitFor();
  expect(await page.getByRole("dialog").count()).toBe(0);
});

test("a form holds still while it is saved, and goes on where it was when that fails", async () => {
  await page.goto("/#inventory");
  await press("Add storage");
  const name = page.getByLabel("Name");
  await name.fill("Long bi");
  let fail = () => {};
  const failure = new Promise<void>((resolve) => {
    // A promise runs its function at once, so fail is already the real one before the route below
    // can be used.
    fail = resolve;
  });
  await page.route("**/api/bins", async (route) => {
    // Holds the request until the test calls fail(), which gives it time to look at the form while
    // it is being saved.
    await failure;
    await route.fulfill({ status: 500 });
  });
  await name.press("Enter");
  await page.locator("[inert]").getByLabel("Name").waitFor();
  // These letters must go nowhere: the form is inert, so none of its fields can have the focus.
  await page.keyboard.type("lost");
  fail();
  await page.locator("[inert]").waitFor({ state: "detached" });
  // Typed without a click. It completes "Long bi" to "Long bin" only if the focus is back in the
  // field with the cursor at the end.
  await page.keyboard.type("n");
  await expect.poll(() => name.inputValue()).toBe("Long bin");
  await page.unroute("**/api/bins");
  await press("Save Storage");
  await page.getByRole("link", { name: "Long bin Empty" }).waitFor();
});

test("a finger turns to the crops in the list of sources", async () => {
  // Playwright's tap needs a context made for touch, and that can't be changed later, so the
  // shared page won't do.
  const phone = await program.visit({ email: "ruth@example.com", width: 375 });
  await phone.goto("/#loads");
  await phone.getByRole("button", { name: "Log Load" }).tap();
  await phone.getByLabel("Commodity", { exact: true }).tap();
  await phone.getByRole("option", { name: "Corn", exact: true }).tap();
  await phone.getByLabel("Source").tap();
  await phone.getByRole("dialog").getByText("Crops", { exact: true }).tap();
  await phone
    .getByRole("option", { name: /^Home Quarter/ })
    .first()
    .tap();
  // Once the options are gone, the name found below must be the chosen value and not an entry of
  // the list.
  await phone.getByRole("option").first().waitFor({ state: "detached" });
  await phone
    .getByRole("dialog")
    .getByText(/^Home Quarter/)
    .first()
    .waitFor();
  await phone.context().close();
});

test("a list of choices moves above the phone's keyboard", async () => {
  await page.setViewportSize({ width: 375, height: 667 });
  await page.goto("/#loads");
  await press("Log Load");
  await page.getByLabel("Destination").click();
  const list = page.getByRole("listbox");
  await list.waitFor();
  const countHidden = () =>
    list.evaluate((element) => {
      // Counts how many pixels of the list lie below the visible part. A bottom at 420.6 with 392
      // visible pixels and no offset gives 28, while anything less than a whole pixel gives 0.
      const { height = 0, offsetTop = 0 } = window.visualViewport ?? {};
      // The screen may end within a pixel of the page.
      return Math.max(0, Math.floor(element.getBoundingClientRect().bottom - offsetTop - height));
    });
  expect(await countHidden()).toBe(0);

  // Zooming leaves as little of the page in sight as a keyboard, which no test has.
  const devTools = await page.context().newCDPSession(page);
  // 667 pixels divided by 1.7 leave about 392 in sight, hence the wait for less than 400. The list
  // has to move by itself after that, so its place is polled.
  await devTools.send("Emulation.setPageScaleFactor", { pageScaleFactor: 1.7 });
  await page.waitForFunction(() => (window.visualViewport?.height ?? 0) < 400);
  await expect.poll(countHidden).toBe(0);
});
