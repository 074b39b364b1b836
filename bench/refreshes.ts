import type { Page } from "playwright-core";
import { toKilobytes } from "./support/format.ts";
import { measureMemory } from "./support/measureKeptMemory.ts";
import type { Bench, Measure } from "./support/openBench.ts";

/** They ask for quotes, figures and rain again by themselves. `priceRefresh` has the market prices. */
const screens = ["marketing", "profit_and_loss", "fields"];

const MINUTE = 60_000;

const letPass = async (page: Page, minutes: number) => {
  for (let minute = 0; minute < minutes; minute += 1) {
    await page.clock.fastForward(MINUTE + 1000);
    // The answers come in real time.
    await page.waitForTimeout(300);
  }
};

const measure = async ({ visit }: Bench, screen: string) => {
  const page = await visit();
  await page.clock.install();
  let requests = 0;
  await page.goto(`/#${screen}`);
  await page.locator("#main h1").first().waitFor();
  // The first refreshes fill what is kept on purpose.
  await letPass(page, 15);
  const before = await measureMemory(page);
  page.on("request", () => {
    requests += 1;
  });
  await letPass(page, 60);
  const kept = (await measureMemory(page)) - before;
  await page.context().close();
  return {
    name: `Memory kept by an hour of #${screen}`,
    value: `${toKilobytes(kept)} (${requests} requests)`,
  };
};

/** Lets screens that refresh themselves stand open for an hour. */
export const refreshes: Measure = async (bench) => {
  const figures = [];
  for (const screen of screens) figures.push(await measure(bench, screen));
  return figures;
};
