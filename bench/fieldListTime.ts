import type { Page } from "playwright-core";
import { limitFields, waitForFields } from "./support/fieldList.ts";
import { toMilliseconds } from "./support/format.ts";
import type { Bench, Measure } from "./support/openBench.ts";

declare global {
  interface Window {
    /** When the page had the fields, and when it showed them. */
    fieldTimes: { loaded?: number; shown?: number };
  }
}

/** Runs in the page, ahead of its own scripts. */
const watchFields = () => {
  window.fieldTimes = {};
  const read = Response.prototype.text;
  Response.prototype.text = async function text() {
    const body = await read.call(this);
    if (body.startsWith('{"data":{"fields":')) window.fieldTimes.loaded = performance.now();
    return body;
  };
  const look = () => {
    if (!document.querySelector("#main article a")) return requestAnimationFrame(look);
    // The frame is on the screen when the next task begins.
    return requestAnimationFrame(() =>
      setTimeout(() => {
        window.fieldTimes.shown = performance.now();
      }),
    );
  };
  requestAnimationFrame(look);
};

const readTime = (page: Page) =>
  page.evaluate(() => {
    const { loaded, shown } = window.fieldTimes;
    if (!loaded || !shown) throw new Error("The page has not read its fields as a text");
    return shown - loaded;
  });

const measureTime = async ({ visit }: Bench, fieldCount: number) => {
  const page = await visit();
  await page.addInitScript(watchFields);
  await limitFields(page, fieldCount);
  await page.goto("/#fields");
  await waitForFields(page);
  await page.waitForFunction(() => window.fieldTimes.shown);
  const time = await readTime(page);
  await page.context().close();
  return time;
};

export const fieldListTime: Measure = async (bench) => [
  { name: "300 fields, from data to list", value: toMilliseconds(await measureTime(bench, 300)) },
  {
    name: "1,200 fields, from data to list",
    value: toMilliseconds(await measureTime(bench, 1200)),
    aim: "1000 ms",
  },
];
