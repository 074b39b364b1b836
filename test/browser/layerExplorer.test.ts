/*
 * Walks through a field's imagery at phone width: it finds the field's address in the list, steps
 * back through the pictures by keyboard, changes to a second field and returns to the list. The
 * program is opened once, and one page carries the whole walk. Values read early, such as the
 * newest picture's text and the map's centre, are kept to compare with what the page shows later.
 */
import { beforeAll, expect, it } from "vitest";
import { openProgram } from "./support/openProgram.ts";

let program: Awaited<ReturnType<typeof openProgram>>;

beforeAll(async () => {
  program = await openProgram();
  // Vitest runs a function returned from beforeAll as the teardown, so this closes the program
  // after the tests.
  return program.close;
});

it("steps through pictures, leads to another field on the same map, and back", async () => {
  const width = 375;
  const page = await program.visit({ email: "ruth@example.com", width });
  await page.goto("/#fields");
  const field = await page.getByRole("link", { name: "Home Quarter" }).first().getAttribute("href");
  await page.goto(`/#map/${field?.split("/").at(-1)}/layers?type=imagery`);

  // The gallery brings the newest picture into view, wherever in the season it stands.
  const chosen = page.locator("[id^=layer-button-][aria-pressed=true]");
  const isInView = async () => {
    const box = await chosen.boundingBox();
    // A picture cut off at either edge doesn't count: both its sides must lie within the 375 px.
    return box !== null && box.x > 0 && box.x + box.width < width;
  };
  await expect.poll(isInView).toBe(true);
  const newest = await chosen.innerText();
  await page.getByRole("button", { name: "Older" }).click();
  // In spring the year has few pictures yet, and the gallery stays with one year.
  const steps = Math.min(4, (await page.locator("[id^=layer-button-]").count()) - 1);
  // Three buttons give Math.min(4, 3 - 1) = 2 presses, and five or more give 4.
  for (let step = 0; step < steps; step += 1) await page.keyboard.press("ArrowLeft");
  expect(await chosen.innerText()).not.toBe(newest);
  await expect.poll(isInView).toBe(true);

  const map = page.locator("#map-container .leaflet-container");
  const center = await map.getAttribute("data-center");
  // A mark set from outside is lost if the element is built anew, so finding it after the change
  // of field proves that the map was kept.
  await map.evaluate((element) => element.setAttribute("data-mark", "same map"));
  await page.getByRole("button", { name: "Home Quarter" }).click();
  await page.getByRole("option", { name: "Long Eighty" }).click();
  await page.getByRole("button", { name: "Long Eighty" }).waitFor();
  await page.locator("#map-container .leaflet-image-layer").waitFor();
  expect(await map.getAttribute("data-mark")).toBe("same map");
  expect(await map.getAttribute("data-center")).not.toBe(center);

  await page.getByRole("button", { name: "Back" }).click();
  await page.waitForURL(/#fields$/);
});
