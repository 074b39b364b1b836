import type { Page } from "playwright-core";
import { settle } from "./support/fieldList.ts";
import { toKilobytes } from "./support/format.ts";
import { measureMemory } from "./support/measureKeptMemory.ts";
import type { Measure } from "./support/openBench.ts";

const MINUTE = 60_000;

/** The farm server goes by its own clock, on which hardly a minute passes meanwhile. */
const movePrices = async (page: Page) => {
  let change = 0;
  await page.route("**/grain-marketing/graphql", async (route) => {
    if (!route.request().postData()?.includes("getCommodityQuotes")) return route.continue();
    const response = await route.fetch();
    change += 0.01;
    const text = await response.text();
    const moved = text.replace(/"(current|lastPrice|netChange)":([-\d.]+)/g, (_, name, price) =>
      JSON.stringify({ [name]: Number(price) + change }).slice(1, -1),
    );
    return route.fulfill({ response, body: moved });
  });
};

/** Lets quotes come anew, so many times. */
const followPrices = async (page: Page, minutes: number) => {
  for (let minute = 0; minute < minutes; minute += 1) {
    const refreshed = page.waitForResponse((response) =>
      Boolean(response.request().postData()?.includes("getCommodityQuotes")),
    );
    await page.clock.fastForward(MINUTE);
    await refreshed;
    // What the answer brings is drawn.
    await page.clock.runFor(100);
  }
};

/** Keeps the market prices open for an hour. */
export const priceRefresh: Measure = async ({ visit }) => {
  const page = await visit();
  await movePrices(page);
  await page.clock.install();
  await page.goto("/#prices");
  await page.locator("#main .recharts-line").waitFor();
  await settle(page);

  // Until then the browser still compiles what runs often.
  await followPrices(page, 60);
  const before = await measureMemory(page);
  await followPrices(page, 60);
  const kept = (await measureMemory(page)) - before;
  await page.context().close();
  return [
    {
      name: "Memory kept after an hour of market prices",
      value: toKilobytes(kept),
      aim: "1000 kB",
    },
  ];
};
