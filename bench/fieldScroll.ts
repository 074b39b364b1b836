/*
 * Measures the longest block while the list of fields is scrolled.
 */
import { takeLongestBlock, watchBlocks } from "./support/blocks.ts";
import { settle } from "./support/fieldList.ts";
import type { Measure } from "./support/openBench.ts";

export const fieldScroll: Measure = async ({ visit }) => {
  const page = await visit();
  await page.goto("/#fields");
  await settle(page);
  // Begun in the loaded page, where other measures use an init script that runs ahead of the
  // page's own. Here loading has no figure.
  await page.evaluate(watchBlocks);
  await page.mouse.move(700, 500);
  for (let turn = 0; turn < 100; turn += 1) {
    await page.mouse.wheel(0, 600);
    await page.waitForTimeout(50);
  }
  await settle(page);
  const value = await takeLongestBlock(page);
  await page.context().close();
  return [{ name: "Longest block while scrolling", value, aim: "50 ms" }];
};
