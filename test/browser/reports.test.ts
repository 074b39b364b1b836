/*
 * Loads a report of activities on a phone-wide page, then checks that the page has moved to the
 * results and that the first column holds its place while the others scroll.
 */
import { beforeAll, expect, it } from "vitest";
import { lastYear, openProgram } from "./support/openProgram.ts";

let program: Awaited<ReturnType<typeof openProgram>>;

beforeAll(async () => {
  program = await openProgram();
  return program.close;
});

it("goes to a loaded report, whose names stay in view when it is scrolled by key", async () => {
  const page = await program.visit({ cropYear: lastYear, email: "ruth@example.com", width: 375 });
  await page.goto("/#reports/activities");
  await page.getByRole("button", { name: "Load report" }).click();
  const results = page.getByText(/^Showing \d+ results$/);
  // Until the results are drawn there is no box, and poll tries again.
  await expect.poll(async () => (await results.boundingBox())?.y).toBeLessThan(100);

  // The arrow key scrolls what has the focus, so Tab must reach the table first.
  await page.keyboard.press("Tab");
  const heading = page.getByRole("columnheader");
  const getLeft = async (position: number) => (await heading.nth(position).boundingBox())?.x ?? 0;
  const [first, second] = [await getLeft(0), await getLeft(1)];
  await page.keyboard.press("ArrowRight");
  await expect.poll(() => getLeft(1)).toBeLessThan(second);
  expect(await getLeft(0)).toBe(first);
});
