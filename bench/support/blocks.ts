import type { Page } from "playwright-core";
import { toMilliseconds } from "./format.ts";

declare global {
  interface Window {
    /** Every task that blocked the page, in milliseconds of the page's life. */
    blocks: { duration: number; end: number }[];
  }
}

/** Runs in the page. The browser tells only of tasks of 50 ms and more. */
export const watchBlocks = (): void => {
  window.blocks = [];
  new PerformanceObserver((list) => {
    for (const { duration, startTime } of list.getEntries()) {
      window.blocks.push({ duration, end: startTime + duration });
    }
  }).observe({ type: "longtask" });
};

/** The longest block since the last call, or since a later moment of the page's life. */
export const takeLongestBlock = async (page: Page, start = 0): Promise<string> => {
  const blocks = await page.evaluate(() => window.blocks.splice(0));
  const durations = blocks.filter(({ end }) => end > start).map(({ duration }) => duration);
  return durations.length ? toMilliseconds(Math.max(...durations)) : "below 50 ms";
};
