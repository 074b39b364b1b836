/*
 * Checks that the imagery list holds pictures only for cards near the window, and that closing an
 * opened map returns to the same scroll position. The test scrolls between the first and the last
 * card and counts the image layers in each.
 */
import { beforeAll, expect, it } from "vitest";
import { openProgram } from "./support/openProgram.ts";

let program: Awaited<ReturnType<typeof openProgram>>;

beforeAll(async () => {
  program = await openProgram();
  return program.close;
});

it("draws the pictures near the window, gives up those far from it, opens one and comes back to it", async () => {
  const page = await program.visit({ email: "ruth@example.com" });
  await page.goto("/#imagery");
  const cards = page.locator("#main").getByRole("article");
  const pictures = (card: typeof cards) => card.locator(".leaflet-image-layer").count();
  await expect.poll(() => pictures(cards.first())).toBe(1);
  // Read only after the first card has its picture, when drawing has evidently begun.
  expect(await pictures(cards.last())).toBe(0);

  await cards.last().scrollIntoViewIfNeeded();
  await expect.poll(() => pictures(cards.last())).toBe(1);
  // Shows that a picture is taken away again, not merely drawn late.
  await expect.poll(() => pictures(cards.first())).toBe(0);

  await cards.first().scrollIntoViewIfNeeded();
  await expect.poll(() => pictures(cards.first())).toBe(1);

  await cards.last().scrollIntoViewIfNeeded();
  const left = await page.evaluate(() => scrollY);
  await cards.last().getByRole("button", { name: "Open map" }).click();
  await page.locator("#map-wrapper .leaflet-image-layer").waitFor();
  await page.getByRole("button", { name: "Back" }).click();
  await expect.poll(() => page.evaluate(() => scrollY)).toBe(left);
});
