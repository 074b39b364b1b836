import type { Page } from "playwright-core";
import { toMilliseconds } from "./format.ts";

declare global {
  interface Window {
    /** Milliseconds of every task that blocked the page. */
    blocks: number[];
  }
}

/** Runs in the page. The browser tells only of tasks of 50 ms and more. */
export const watchBlocks = (): void => {
  window.blocks = [];
  new PerformanceObserver((list) => {
    window.blocks.push(...list.getEntries().map(({ duration }) => duration));
  }).observe({ type: "longtask" });
};

/** The longest block since the last call. */
export const takeLongestBlock = async (page: Page): Promise<string> => {
  const blocks = await page.evaluate(() => window.blocks.splice(0));
  return blocks.length ? toMilliseconds(Math.max(...blocks)) : "below 50 ms";
};
