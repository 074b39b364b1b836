/*
 * Plays the recording of an activity and checks the slider that shows its moment: it advances
 * while playing, follows a drag and goes away with its page. To see that the animation ends too,
 * the page's requestAnimationFrame is wrapped before its scripts run, and the time of the latest
 * request is kept on the root element.
 */
import type { Page } from "playwright-core";
import { beforeAll, expect, it } from "vitest";
import { openProgram } from "./support/openProgram.ts";

let program: Awaited<ReturnType<typeof openProgram>>;

beforeAll(async () => {
  program = await openProgram();
  return program.close;
});

/** The latest planting was recorded, which may be last year's. */
const findRecorded = async (page: Page) => {
  const data = { query: "{ getActivities { id isAAR } }" };
  const response = await page.request.post("/v2.0/grain-marketing/graphql", { data });
  const { getActivities } = (await response.json()).data;
  return getActivities.find(({ isAAR }: { isAAR: boolean }) => isAAR).id;
};

it("plays a machine's way, is dragged to another moment, and rests once its page is left", async () => {
  const page = await program.visit({ email: "ruth@example.com" });
  await page.addInitScript(() => {
    // The browser's function needs window as its receiver, and calling it unbound would throw.
    const request = window.requestAnimationFrame.bind(window);
    window.requestAnimationFrame = (draw) => {
      document.documentElement.dataset.drawn = String(performance.now());
      return request(draw);
    };
  });
  await page.goto(`/#activity/${await findRecorded(page)}`);
  await page.getByRole("button", { name: "Show recording" }).first().click();

  const slider = page.getByRole("slider");
  const moment = async () => Number(await slider.getAttribute("aria-valuenow"));
  const start = await moment();
  await page.getByRole("button", { name: "Play" }).click();
  await expect.poll(moment).toBeGreaterThan(start);

  const box = await slider.boundingBox();
  if (!box) throw new Error("The slider isn't drawn");
  const [x, y] = [box.x + box.width / 2, box.y + box.height / 2];
  await page.mouse.move(x, y);
  await page.mouse.down();
  // The hand may leave the slider.
  await page.mouse.move(x + box.width / 4, y + 100);
  await page.mouse.up();
  const [first, last] = await Promise.all(
    ["min", "max"].map(async (end) => Number(await slider.getAttribute(`aria-value${end}`))),
  );
  // From the middle the pointer went a quarter of the width to the right, so the moment must stand
  // at 0.5 + 0.25 = 0.75 of the range, within 0.05. The 100 px downwards must not matter.
  expect(((await moment()) - first) / (last - first)).toBeCloseTo(0.75, 1);

  const play = page.getByRole("button", { name: "Play" });
  // The recording has to be running when the page is left, or the silence afterwards would prove
  // nothing.
  await play.click();
  await page.getByRole("button", { name: "Pause" }).waitFor();
  // A change after "#" keeps the document, so the wrapper and the noted time outlive the change of
  // page.
  await page.goto("/#settings");
  await slider.waitFor({ state: "detached" });
  const sinceDrawn = () =>
    page.evaluate(() => performance.now() - Number(document.documentElement.dataset.drawn));
  // A running animation renews the noted time with each frame, so a gap of over a second means
  // that it has stopped.
  await expect.poll(sinceDrawn).toBeGreaterThan(1000);
});
