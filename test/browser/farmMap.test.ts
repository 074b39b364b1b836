/*
 * Works the farm map with mouse and touch, and checks the stored view, the cards of fields, the
 * notes and the way to a field's page. Places are found through the badges, whose boxes give the
 * window coordinates for the pointer. These hold only while the map stands still, so several tests
 * pause after moving it.
 */
import type { Page } from "playwright-core";
import { beforeAll, expect, it } from "vitest";
import { openProgram } from "./support/openProgram.ts";

let program: Awaited<ReturnType<typeof openProgram>>;
const email = "ruth@example.com";

beforeAll(async () => {
  program = await openProgram();
  return program.close;
});

const openMap = async (page: Page) => {
  await page.goto("/#map");
  await page.locator(".map-badge").first().waitFor();
};
const card = (page: Page) => page.locator(".map-popup").getByRole("heading");

/** The middle of the field whose badge has this letter. */
const findField = async (page: Page, letter: string) => {
  const box = await page.locator(".map-badge").getByText(letter, { exact: true }).boundingBox();
  if (!box) throw new Error(`No ${letter} in view`);
  return { x: box.x + box.width / 2, y: box.y + box.height / 2 };
};
/**
 * Centre and zoom as one string, in the same form as readStoredView gives, so that the two can be
 * compared directly.
 */
const readView = (page: Page) =>
  page
    .locator("#map_canvas")
    .evaluate(({ dataset: { center, zoom } }: HTMLElement) => `${center} ${zoom}`);

/** The view that the farm server keeps for the user's next visit. */
const readStoredView = (page: Page) =>
  page.evaluate(async () => {
    // Fetched inside the page, so the request goes out as that page's user. Without a stored view
    // the result is no string, and the poll that compares it goes on.
    const { map_bounds: view } = await (await fetch("/v2.0/config")).json();
    return view && `${view.center} ${view.zoom}`;
  });

it("opens where the mouse left it, also after it was thrown", async () => {
  const page = await program.visit({ email });
  await openMap(page);
  const first = await readView(page);
  const { x, y } = await findField(page, "E");
  await page.mouse.move(x, y);
  await page.mouse.down();
  // Released straight after the last step, with no pause, so that the map is thrown and not just
  // dragged.
  await page.mouse.move(x - 200, y + 50, { steps: 5 });
  await page.mouse.up();
  await page.getByRole("button", { name: "Zoom in" }).click();
  // The zoom is the last part of the string: if it ends in 12, the tiles or layers to wait for are
  // marked 13.
  const zoom = Number(first.split(" ").at(-1)) + 1;
  await page.locator(`[data-zoom="${zoom}"]`).waitFor();
  // Both sides are read anew on each try, since the map may still be moving and the server hears
  // of the view later.
  await expect.poll(async () => (await readStoredView(page)) === (await readView(page))).toBe(true);
  const left = await readView(page);

  await page.reload();
  await page.locator("#map_canvas").waitFor();
  // Read once, without polling: the map has to open at the old place, not travel there.
  expect(await readView(page)).toBe(left);
});

it("shows a field's card under the mouse, and its page after a click", async () => {
  const page = await program.visit({ email });
  await openMap(page);
  await page.getByRole("button", { name: "Zoom to farm bounds" }).click();
  await page.waitForTimeout(500);
  const { x, y } = await findField(page, "E");
  await page.mouse.move(x, y);
  await card(page).getByText("East Quarter").waitFor();
  // Over the card it stays, over plain ground it closes.
  await card(page).hover();
  await page.mouse.move(x, y);
  await page.mouse.move(300, 600, { steps: 3 });
  await card(page).waitFor({ state: "detached" });
  await page.mouse.click(x, y);
  await page.getByRole("heading", { name: "East Quarter" }).waitFor();
  expect(page.url()).toMatch(/#fields\/\d+$/);
});

it("finds a field that is only a point by its badge", async () => {
  const page = await program.visit({ email });
  await openMap(page);
  const names: string[] = [];
  // Several badges can carry the same letter, so the names of them all are gathered.
  for (const badge of await page.locator(".map-badge").getByText("S", { exact: true }).all()) {
    const box = await badge.boundingBox();
    if (!box) continue;
    // Five pixels inside the right edge, away from the middle that findField would give, so the
    // area of the badge has to answer.
    await page.mouse.move(box.x + box.width - 5, box.y + box.height / 2);
    // allInnerTexts doesn't wait; a badge without a card simply adds nothing.
    names.push(...(await card(page).allInnerTexts()));
  }
  expect(names).toContain("Seed Plot");
});

it("opens a field's card by a tap, and its page by another", async () => {
  const page = await program.visit({ email, width: 375 });
  await openMap(page);
  const tap = async () => {
    // Looked up again for each tap, as the first one may have moved the map.
    const { x, y } = await findField(page, "E");
    await page.touchscreen.tap(x, y);
  };
  await tap();
  await card(page).getByText("East Quarter").waitFor();
  // A page that opened wrongly would need a moment to do so; checked at once, the address would
  // prove nothing.
  await page.waitForTimeout(500);
  expect(page.url()).toMatch(/#map$/);
  await tap();
  await page.waitForURL(/#fields\/\d+$/);
});

it("keeps a note open that a tap at the edge has opened, until the next tap", async () => {
  const page = await program.visit({ email, width: 375 });
  await openMap(page);
  await page.getByRole("button", { name: "Zoom to farm bounds" }).click();
  await page.waitForTimeout(500);
  const marks = await page.locator(".js-note-badge").all();
  const boxes = await Promise.all(marks.map((mark) => mark.boundingBox()));
  // Boxes that are null drop out, and the descending order puts the note furthest to the right
  // first.
  const [last] = boxes.flatMap((box) => box ?? []).sort((a, b) => b.x - a.x);
  if (!last) throw new Error("No note in view");
  await page.touchscreen.tap(last.x + last.width / 2, last.y + last.height / 2);
  // The map moves, so that the whole note is seen.
  await page.waitForTimeout(1200);
  // The move of the map must not have closed the note.
  expect(await page.locator(".js-note-popup").count()).toBe(1);
  await page.touchscreen.tap(60, 560);
  await page.locator(".js-note-popup").waitFor({ state: "detached" });
});

it("shows the whole card of a field in the corner", async () => {
  const page = await program.visit({ email });
  await openMap(page);
  const { x, y } = await findField(page, "E");
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(1240, 90, { steps: 5 });
  // Holding still before the release keeps the map from being thrown on, so the field stays in the
  // corner.
  await page.waitForTimeout(300);
  await page.mouse.up();
  // A small move after the drag, to bring up the card.
  await page.mouse.move(1230, 92);
  for (const shown of [card(page), page.getByRole("link", { exact: true, name: "View Layers" })]) {
    // It would wait for ever for something that is covered or outside of the window.
    await shown.click({ trial: true, timeout: 3000 });
  }
});
