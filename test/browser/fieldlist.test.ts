/*
 * Drives the field list in a real browser: filters and ordering, clicks on a row, phone width,
 * focus after a deletion and the scroll position. One program is opened for the whole file, and
 * each test gets its page from `visit`. The helpers find controls and rows by role and accessible
 * name, and `listed` turns the rows into their labels so that content and order are compared
 * together. What settles late is polled or waited for, not read once.
 */
import type { Page } from "playwright-core";
import { beforeAll, expect, it } from "vitest";
import { openProgram } from "./support/openProgram.ts";

let program: Awaited<ReturnType<typeof openProgram>>;
const email = "ruth@example.com";

beforeAll(async () => {
  program = await openProgram();
  // Vitest runs a function returned from `beforeAll` once the tests of the file are over, so this
  // closes the program.
  return program.close;
});

/**
 * Without `exact`, a name matches as a substring in any case, so "Filters" would also find "Apply
 * filters".
 */
const button = (page: Page, name: string) => page.getByRole("button", { name, exact: true });
const field = (page: Page, name: string) => page.getByRole("article", { name, exact: true });
const readHash = (page: Page) => page.evaluate(() => location.hash);
/** Alerts may stand beside the page. */
const fields = (page: Page) => page.locator("#main").getByRole("article");
const listed = (page: Page) =>
  fields(page).evaluateAll((items) => items.map((item) => item.ariaLabel));

it("keeps filters through a reload and the way back, and the order for the next visit", async () => {
  const page = await program.visit({ email });
  await page.goto("/#fields");
  await button(page, "Filters").click();
  await page.getByRole("dialog").getByText("Creek Bottom", { exact: true }).click();
  await button(page, "Apply filters").click();
  const names = ["Both Banks", "Skunk Flats", "Willow Bend"];
  await expect.poll(() => listed(page)).toEqual(names);

  await page.reload();
  await expect.poll(() => listed(page)).toEqual(names);
  await page.getByRole("link", { name: "Skunk Flats" }).click();
  await page.getByRole("heading", { name: "Field Detail" }).waitFor();
  await page.goBack();
  await expect.poll(() => listed(page)).toEqual(names);

  await button(page, "Alphabetical by group name").click();
  // The wait starts before the click, since an answer that came earlier would be missed. It takes
  // the first answer to a POST, and the next visit starts only after it, when the order has
  // reached the server.
  const saved = page.waitForResponse((answer) => answer.request().method() === "POST");
  await button(page, "Alphabetical by field name").click();
  await saved;
  const next = await program.visit({ email });
  await next.goto("/#fields");
  // "Aunt Ida's" is not among the three filtered names, so finding it first shows that the order
  // was carried over and the filters were not.
  await expect
    .poll(async () => (await listed(next)).slice(0, 2))
    .toEqual(["Aunt Ida's", "Both Banks"]);
});

it("opens a field from anywhere on its row, but not from the row's own controls", async () => {
  const page = await program.visit({ email });
  await page.goto("/#fields?search=ida");
  await button(page, "Compact card view").click();
  const row = field(page, "Aunt Ida's");
  await row.getByRole("button", { name: "Add crops" }).click();
  await page.getByRole("dialog", { name: /^Add \d+ crop$/ }).waitFor();
  await button(page, "Cancel").click();
  await row.getByRole("button", { name: "More options" }).click();
  await button(page, "Edit field attributes").click();
  await page.getByLabel("Name").fill("Ida's Acres");
  await button(page, "Save field details").click();

  // The question mark must follow directly, so an address such as `#fields/12`, which the row
  // itself leads to, would fail here.
  expect(await readHash(page)).toMatch(/^#fields\?/);
  const renamed = field(page, "Ida's Acres");
  // The position counts from the row's top left corner. By default the click would land in the
  // middle.
  await renamed.click({ position: { x: 500, y: 10 } });
  await expect.poll(() => readHash(page)).toMatch(/^#fields\/\d+$/);
});

it("fits on a phone", async () => {
  const page = await program.visit({ email, width: 375 });
  await page.goto("/#fields");
  await field(page, "Both Banks").waitFor();
  // The scroll width grows beyond the window's 375 as soon as something sticks out sideways.
  const width = await page.evaluate(() => document.documentElement.scrollWidth);
  expect(width).toBe(375);
  await fields(page).last().scrollIntoViewIfNeeded();
  await page.getByText("Forecasts provided by DarkSky").waitFor();
});

it("keeps the focus on the page when what had it is deleted", async () => {
  const page = await program.visit({ email });
  await page.goto("/#fields?sortCriteria=default");
  // The blank before `:focus` asks for a focused element inside the place. Focus that fell back to
  // the body doesn't count, nor does focus on the place itself.
  const hasFocus = (place: string) =>
    page.evaluate((selector) => document.querySelector(`${selector} :focus`) !== null, place);
  const group = page.getByRole("region", { name: "Creek Bottom" });
  await group.getByRole("article").first().getByRole("button", { name: "More options" }).click();
  await button(page, "Delete field").click();
  await button(page, "Confirm").click();
  await page.getByText("28 of 28").waitFor();
  await expect.poll(() => hasFocus('[aria-label="Creek Bottom"]')).toBe(true);

  await group.getByRole("button", { name: "More options" }).first().click();
  await button(page, "Delete group & 2 fields").click();
  await button(page, "Confirm").click();
  await page.getByText("26 of 26").waitFor();
  // The region went with its group, so the focus can only be looked for in the wider `#main`.
  await expect.poll(() => hasFocus("#main")).toBe(true);
});

it("comes back to where the list was left", async () => {
  const page = await program.visit({ email });
  await page.goto("/#fields");
  await fields(page).first().waitFor();
  const link = fields(page).last().getByRole("link").first();
  await link.scrollIntoViewIfNeeded();
  const left = await page.evaluate(() => scrollY);
  expect(left).toBeGreaterThan(300);
  await link.click();
  await page.getByRole("heading", { name: "Field Detail" }).waitFor();
  // The detail page starts at the top, so the position found after going back has really been
  // restored.
  expect(await page.evaluate(() => scrollY)).toBe(0);
  await page.goBack();
  await expect.poll(() => page.evaluate(() => scrollY)).toBe(left);

  // Restoring must not hold on to the page afterwards. As `left` is above 300, there is room to go
  // up by 200.
  await page.mouse.wheel(0, -200);
  await expect.poll(() => page.evaluate(() => scrollY)).toBe(left - 200);
});
