import { settle } from "./support/fieldList.ts";
import { toMilliseconds } from "./support/format.ts";
import type { Measure } from "./support/openBench.ts";

declare global {
  interface Window {
    /** Milliseconds of every task that blocked the page. */
    blocks: number[];
  }
}

/** The browser tells only of tasks of 50 ms and more. */
const watchBlocks = () => {
  window.blocks = [];
  new PerformanceObserver((list) => {
    window.blocks.push(...list.getEntries().map(({ duration }) => duration));
  }).observe({ type: "longtask" });
};

export const fieldScroll: Measure = async ({ visit }) => {
  const page = await visit();
  await page.goto("/#fields");
  await settle(page);
  await page.evaluate(watchBlocks);
  await page.mouse.move(700, 500);
  for (let turn = 0; turn < 100; turn += 1) {
    await page.mouse.wheel(0, 600);
    await page.waitForTimeout(50);
  }
  await settle(page);
  const blocks = await page.evaluate(() => window.blocks);
  await page.context().close();
  return [
    {
      name: "Longest block while scrolling",
      value: blocks.length ? toMilliseconds(Math.max(...blocks)) : "below 50 ms",
      aim: "50 ms",
    },
  ];
};
