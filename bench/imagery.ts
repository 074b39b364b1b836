/*
 * Measures the screen of satellite pictures as it opens and as it is scrolled to its end, with the
 * memory that this adds. Memory is read on the settled screen before and after the scroll, and the
 * figure is the difference. The cards are counted only at the end, and that count names the first
 * figures.
 */
import type { Page } from "playwright-core";
import { takeLongestBlock, watchBlocks } from "./support/blocks.ts";
import { settle } from "./support/fieldList.ts";
import { toKilobytes, toMilliseconds } from "./support/format.ts";
import { measureMemory } from "./support/measureKeptMemory.ts";
import type { Measure } from "./support/openBench.ts";
import { timeToList } from "./support/timeToList.ts";

const cards = { answer: '{"data":{"layers":', content: "#main article .leaflet-image-layer" };

/**
 * The 10 pixels make up for rounded positions. With a window of 900 and a body of 10,000 pixels,
 * the end is reached from 9,091 on.
 */
const isAtEnd = () => window.scrollY + window.innerHeight > document.body.scrollHeight - 10;

const scrollToEnd = async (page: Page) => {
  await page.mouse.move(700, 500);
  // Asked anew at every turn, as the body's height may change while pictures come.
  while (!(await page.evaluate(isAtEnd))) {
    await page.mouse.wheel(0, 600);
    await page.waitForTimeout(50);
  }
};

/** Opens the newest pictures of all fields, and scrolls past every one. */
export const imagery: Measure = async ({ visit }) => {
  const page = await visit();
  await page.addInitScript(watchBlocks);
  const time = await timeToList(page, "/#imagery", cards);
  await settle(page);
  // What the program reads for all screens comes before.
  const opening = await takeLongestBlock(page, await page.evaluate(() => window.listTimes.loaded));
  const before = await measureMemory(page);
  await scrollToEnd(page);
  await settle(page);
  const scrolling = await takeLongestBlock(page);
  const kept = (await measureMemory(page)) - before;
  const count = await page.locator("#main article").count();
  await page.context().close();

  const name = `${count} satellite pictures`;
  return [
    { name: `${name}, from data to the first`, value: toMilliseconds(time), aim: "1000 ms" },
    { name: "Longest block while they open", value: opening, aim: "50 ms" },
    { name: "Longest block while they are scrolled", value: scrolling, aim: "50 ms" },
    { name: "Memory kept after scrolling to the last", value: toKilobytes(kept) },
  ];
};
