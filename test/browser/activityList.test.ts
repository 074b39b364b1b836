/*
 * Drives the activity list in a browser and checks that filters, order, scroll position and
 * deletions outlast a reload or the way back. The three tests share one running program, and each
 * opens its own page through visit. Expected counts are worked out from what the list has just
 * shown, so they don't depend on fixed numbers of activities.
 */
import type { Page } from "playwright-core";
import { beforeAll, expect, it } from "vitest";
import { lastYear, openProgram } from "./support/openProgram.ts";

let program: Awaited<ReturnType<typeof openProgram>>;
const email = "ruth@example.com";

beforeAll(async () => {
  program = await openProgram();
  // Vitest calls a function that beforeAll returns once the tests are over, so this shuts the
  // program down.
  return program.close;
});

const button = (page: Page, name: string) => page.getByRole("button", { name, exact: true });
const count = (page: Page) => page.getByText(/^\d+ activit(y|ies)$/).first();
/**
 * Waits for a row before it reads the count. An empty list therefore times out here instead of
 * giving "0 activities".
 */
const listed = async (page: Page) => {
  await page.locator("#main tbody a").first().waitFor();
  return count(page).innerText();
};

it("keeps filters and order through a reload and the way back, and what was deleted away", async () => {
  const page = await program.visit({ cropYear: lastYear, email });
  await page.goto("/#activity");
  const all = await listed(page);

  await button(page, "Filters").click();
  await button(page, "Custom filters…").click();
  const dialog = page.getByRole("dialog");
  await dialog.getByText("Corn", { exact: true }).click();
  await dialog.getByText("Done", { exact: true }).click();
  await button(page, "Apply filters").click();
  await dialog.waitFor({ state: "detached" });
  await button(page, "Field name").click();
  await button(page, "(2)Filters").waitFor();
  const narrowed = await listed(page);
  expect(narrowed).not.toBe(all);
  const address = page.url();
  // The encoded brackets make this crops[0], then status[0]. The crop's id may be any number, but
  // the order of the parameters and the end of the address are fixed.
  expect(address).toMatch(/crops%5B0%5D=\d+&sortCriteria=fieldName&status%5B0%5D=DONE$/);

  await page.reload();
  expect(await listed(page)).toBe(narrowed);
  await page.locator("#main tbody a").first().click();
  await page.waitForURL(/#activity\/\d+$/);
  await page.goBack();
  expect(await listed(page)).toBe(narrowed);
  expect(page.url()).toBe(address);

  await page.getByRole("checkbox").nth(0).check();
  await page.getByRole("checkbox").nth(1).check();
  await button(page, "Delete 2 activities").click();
  await button(page, "Delete activities").click();
  // From "12 activities" parseInt takes 12, which gives "10 activities". The plural needs more
  // than one activity to be left.
  const left = `${Number.parseInt(narrowed, 10) - 2} activities`;
  await expect.poll(() => count(page).innerText()).toBe(left);
  await page.reload();
  expect(await listed(page)).toBe(left);

  const next = await program.visit({ cropYear: lastYear, email });
  await next.goto("/#activity");
  await listed(next);
  // In the order that was chosen last: by date, as before, there are no groups to open.
  await next
    .getByRole("button", { name: /^Show \d+ more/ })
    .first()
    .waitFor();
});

it("shows a long list again where it was left", async () => {
  const page = await program.visit({ cropYear: lastYear, email });
  await page.goto("/#activity?sortCriteria=date");
  await listed(page);
  // Every row is drawn on the way, as when somebody scrolls by hand.
  for (let step = 0; step < 12; step++) {
    await page.mouse.wheel(0, 400);
    await page.waitForTimeout(50);
  }
  const getRow = () =>
    page.evaluate(() => {
      // Text and top together pin down the row in the middle of the window, so equal results mean
      // the same row at the same height.
      const row = document.elementFromPoint(innerWidth / 2, innerHeight / 2)?.closest("tr");
      return { text: row?.textContent, top: row?.getBoundingClientRect().top };
    });
  const left = await getRow();
  // Without a row the text would be undefined before and after, and the comparison at the end
  // would prove nothing.
  expect(left.text).toContain("ac");

  await page.mouse.click(640, 400);
  await page.getByText("Activity Details").waitFor();
  await page.goBack();
  await listed(page);
  await expect.poll(getRow).toEqual(left);
});

it("deletes an activity from its page, and never shows it again on the way back", async () => {
  const page = await program.visit({ cropYear: lastYear, email });
  const missing = page.getByText("The requested activity does not exist.");
  await page.goto("/#activity?sortCriteria=date");
  await listed(page);
  await page.locator("#main tbody a").first().click();
  await page.getByText("Activity Details").waitFor();
  // Taken before the deletion, while the address still names the activity; its link in the list is
  // looked up by this later.
  const { hash } = new URL(page.url());

  await button(page, "Edit").click();
  await button(page, "Delete activity").click();
  await page
    .getByRole("dialog", { name: /^Are you sure/ })
    .getByText("Delete activity")
    .click();
  await listed(page);
  expect(page.url()).toMatch(/#activity$/);
  expect(await missing.count()).toBe(0);
  expect(await page.locator(`a[href="${hash}"]`).count()).toBe(0);

  // This leads to the address of the deleted activity, which has to show the message and then end
  // on the list.
  await page.goBack();
  await missing.waitFor();
  await listed(page);
  expect(page.url()).toMatch(/#activity$/);
});
