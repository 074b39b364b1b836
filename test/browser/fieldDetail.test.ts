/*
 * Checks a field's page and its subpages: a new crop that shows up in yield and work, attachments
 * under lost answers and parallel changes, the layout on a phone, and the address of an old link.
 * Tests enter through the list of fields and find blocks by their headings. The attachment test
 * alone steps in between page and server.
 */
import type { Page } from "playwright-core";
import { beforeAll, expect, it } from "vitest";
import { openProgram } from "./support/openProgram.ts";

let program: Awaited<ReturnType<typeof openProgram>>;
const year = new Date().getFullYear();

beforeAll(async () => {
  program = await openProgram();
  return program.close;
});

const button = (page: Page, name: string) => page.getByRole("button", { name, exact: true });
/**
 * Picks a section by the level 2 heading inside it, which keeps equal texts elsewhere on the page
 * out of the search.
 */
const section = (page: Page, title: string) =>
  page.locator("section").filter({ has: page.getByRole("heading", { level: 2, name: title }) });

const openField = async (page: Page, name: string) => {
  await page.goto("/#fields");
  await page.getByText(name, { exact: true }).first().click();
  await page.getByRole("heading", { level: 1, name }).waitFor();
};

it("follows a new crop through the page, from its map to its work", async () => {
  const page = await program.visit({ email: "ruth@example.com" });
  await openField(page, "The Half");
  const map = page.locator(".leaflet-container").first();
  await map.locator("path").first().waitFor();

  await button(page, "+ Add crop").click();
  await page.getByRole("combobox", { name: "Commodity" }).fill("Oats");
  await page.keyboard.press("Enter");
  await button(page, "Save crop").click();
  await section(page, "Yield").getByText(`Oats ${year}`).waitFor();
  // The crop has a section of its own, nested in that of the activities.
  const work = section(page, "Activities")
    .locator("section")
    .filter({ hasText: `Oats ${year}` });
  await work.getByText("No activities yet this year").waitFor();

  await work.getByText("Log Activity").click();
  await page.getByRole("combobox", { name: "Type" }).fill("Tilling");
  await page.keyboard.press("Enter");
  await button(page, "Log activity").click();
  // Playwright refuses to click when several elements match, so this also proves that the crop has
  // exactly one row.
  await work.getByRole("row").click();
  await page.waitForURL(/#activity\/\d+$/);
  await page.getByText("Activity Details").waitFor();

  await page.goBack();
  await section(page, "Activities").getByText("All activities").click();
  await page.getByRole("heading", { name: "Activities at The Half" }).waitFor();
  await page.getByText(`Oats ${year}`).waitFor();
});

it("keeps three files, though an answer is lost and somebody else changes them too", async () => {
  // Both pages are open before anything is uploaded, so the second one works from an outdated
  // state later.
  const [page, other] = await Promise.all(
    ["ruth@example.com", "carl@example.com"].map(async (email) => {
      const page = await program.visit({ email });
      await openField(page, "Both Banks");
      return page;
    }),
  );
  const files = (page: Page) =>
    section(page, "Attachments")
      .getByText(/\.txt$/)
      .allInnerTexts();
  const add = async (page: Page, ...names: string[]) => {
    // Listening starts before the click, or the event could pass unnoticed.
    const choosing = page.waitForEvent("filechooser");
    await page.getByText("Add attachment").click();
    const buffer = Buffer.from("Drains");
    const chooser = await choosing;
    await chooser.setFiles(names.map((name) => ({ buffer, mimeType: "text/plain", name })));
  };

  let isLost = false;
  await page.route("**/graphql", async (route) => {
    // Only the first request with this operation is caught; the flag lets later tries through.
    if (isLost || !route.request().postData()?.includes("updateFieldWithAttachment")) {
      return route.continue();
    }
    isLost = true;
    // The server carries the request out, but the page sees a broken connection. Trying again must
    // not store a file twice.
    await route.fetch();
    return route.abort();
  });
  await add(page, "one.txt", "two.txt", "three.txt");
  await expect.poll(() => files(page)).toHaveLength(3);
  // Makes sure that an answer was really lost, as three files would also appear without that.
  expect(isLost).toBe(true);

  // The other page was opened before, and still shows none.
  await add(other, "four.txt");
  // Three files from the first page and one from this one: the outdated page must not overwrite
  // what it hasn't seen.
  await expect.poll(() => files(other)).toHaveLength(4);
});

it("tells a phone all of a field's name, and each load in two lines", async () => {
  const page = await program.visit({ email: "ruth@example.com", width: 375 });
  await openField(page, "Skunk Flats");
  const address = page.url();
  await page.goto(`${address}/attachments`);
  const title = page.getByTitle("Attachments at Skunk Flats");
  // The difference is 0 when the text fits its box, and positive when some of it is cut off.
  expect(await title.evaluate((text) => text.scrollWidth - text.clientWidth)).toBe(0);

  await page.goto(`${address}/loads`);
  // The parent of the button stands for the whole load. If it had no box, the height would be
  // undefined and the check would fail.
  const load = await button(page, "Edit").first().locator("..").boundingBox();
  expect(load?.height).toBeLessThan(80);
});

it("takes an old link's query off the address of a field's page", async () => {
  const page = await program.visit({ email: "ruth@example.com" });
  await openField(page, "The Half");
  const field = page.url();
  await page.goto(`${field}/rainfall?year=2020`);
  await page.getByRole("heading", { level: 1, name: "Rainfall at The Half" }).waitFor();
  expect(page.url()).toBe(`${field}/rainfall`);
  // One step back reaches the field itself, so the address without the query must have replaced
  // the old entry in the history; an added entry would lead back to the query.
  await page.goBack();
  await page.waitForURL(field);
});
