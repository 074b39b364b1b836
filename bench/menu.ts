/*
 * Clicks through the links of the main menu on one page, and gives for each the time until the
 * page rests together with the longest block. Every screen is thus opened from the one before it,
 * the first from the alerts.
 */
import { takeLongestBlock, watchBlocks } from "./support/blocks.ts";
import { settle } from "./support/fieldList.ts";
import { toMilliseconds } from "./support/format.ts";
import type { Measure } from "./support/openBench.ts";
import { timeToRest } from "./support/timeToRest.ts";

/** Opens every screen of the menu on the large farm, one after the other. */
export const menu: Measure = async ({ visit }) => {
  const page = await visit();
  await page.addInitScript(watchBlocks);
  await page.goto("/#alerts");
  await settle(page);
  const links = page.getByRole("navigation", { name: "Main menu" }).getByRole("link");
  const figures = [];
  // Keeps the links that have text, as the text names the figure.
  for (const link of await links.filter({ hasText: /./ }).all()) {
    // Read and dropped, so that what happened since the last figure is not laid to this screen.
    await takeLongestBlock(page);
    const time = await timeToRest(page, link);
    const block = await takeLongestBlock(page);
    const name = await link.innerText();
    figures.push({
      name: `${name} opens; longest block`,
      value: `${toMilliseconds(time)}; ${block}`,
      aim: "1000 ms; 50 ms",
    });
  }
  await page.context().close();
  return figures;
};
