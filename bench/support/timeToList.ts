import type { Page } from "playwright-core";

declare global {
  interface Window {
    /** When the page had its records, and when it showed them. */
    listTimes: { loaded?: number; shown?: number };
  }
}

interface List {
  /** How the text of the records' answer begins. */
  answer: string;
  /** Finds the first record on the page. */
  content: string;
}

/** Runs in the page, ahead of its own scripts. */
const watchList = ({ answer, content }: List) => {
  window.listTimes = {};
  const { parse } = JSON;
  JSON.parse = (text, revive) => {
    if (String(text).startsWith(answer)) window.listTimes.loaded ??= performance.now();
    return parse(text, revive);
  };
  const look = () => {
    if (!document.querySelector(content)) return requestAnimationFrame(look);
    // The frame is on the screen when the next task begins.
    return requestAnimationFrame(() =>
      setTimeout(() => {
        window.listTimes.shown = performance.now();
      }),
    );
  };
  requestAnimationFrame(look);
};

/** Milliseconds from the arrival of the records until the first of them are on the screen. */
export const timeToList = async (page: Page, address: string, list: List): Promise<number> => {
  await page.addInitScript(watchList, list);
  await page.goto(address);
  await page.waitForFunction(() => window.listTimes.shown);
  return page.evaluate(() => {
    const { loaded, shown } = window.listTimes;
    if (!loaded || !shown) throw new Error("The page has not read its records as JSON");
    return shown - loaded;
  });
};
