/*
 * Opens the price pages in a browser and checks what is drawn: a crop's chart as a line and as
 * candles with its tooltip, and the width of three pages on a phone.
 */
import { beforeAll, expect, it } from "vitest";
import { openProgram } from "./support/openProgram.ts";

let program: Awaited<ReturnType<typeof openProgram>>;

beforeAll(async () => {
  program = await openProgram();
  return program.close;
});

it("draws a crop's prices as a line and as candles, and tells those of a day", async () => {
  const page = await program.visit({ email: "ruth@example.com" });
  await page.goto("/#prices");
  await page.getByRole("button", { name: "Soybeans" }).click();
  await page.getByRole("heading", { name: "Soybeans futures" }).waitFor();
  const chart = page.locator(".recharts-surface").first();
  await chart.locator(".recharts-line-curve").waitFor();

  await page.getByRole("tab", { name: "Candlesticks" }).click();
  await page.getByRole("tab", { name: "7 days" }).click();
  // The rx attribute tells the candles' bodies from other rects within the bars.
  const bodies = chart.locator(".recharts-bar rect[rx]");
  await expect.poll(() => bodies.count()).toBe(7);
  // Counting starts at 0, so this is the fourth and middle one of seven.
  await bodies.nth(3).hover();
  await page.locator(".recharts-tooltip-wrapper").getByText("Last price").waitFor();
});

it("fits on a phone, with a buyer on the map", async () => {
  const page = await program.visit({ email: "ruth@example.com", width: 375 });
  for (const address of ["prices", "prices/local", "prices/local/buyers/1"]) {
    await page.goto(`/#${address}`);
    await page.locator("#main").getByText("Mark-to-market").waitFor();
    // A positive number means that the content is wider than the window and the page scrolls
    // sideways.
    const overhang = await page.evaluate(() => document.body.scrollWidth - window.innerWidth);
    expect(overhang, address).toBeLessThanOrEqual(0);
  }
  // The loop ends on the buyer's page, so the marker is looked for there.
  await page.locator("#map .leaflet-marker-icon").waitFor();
});
