/*
 * Measures the list of activities as it opens, is searched, is shown in full again and is
 * scrolled. All steps share one page, so each starts from the state that the one before left. The
 * total read from the opened list goes to both searches and into the names of the figures.
 */
import type { Page } from "playwright-core";
import { takeLongestBlock, watchBlocks } from "./support/blocks.ts";
import { settle } from "./support/fieldList.ts";
import { toMilliseconds } from "./support/format.ts";
import type { Measure } from "./support/openBench.ts";
import { timeSearch } from "./support/timeSearch.ts";
import { timeToList } from "./support/timeToList.ts";

const list = { answer: '{"data":{"activities":', content: "#main tbody a" };

const readTotal = async (page: Page) => {
  const text = await page.locator("#main").innerText();
  // From "1 of 250" it takes 250. Without such a text the match is null and the result is NaN.
  return Number(/ of (\d+)/.exec(text)?.[1]);
};

const scroll = async (page: Page) => {
  await page.mouse.move(700, 500);
  // 60 turns of 600 pixels ask for 36,000 pixels, over three seconds at least.
  for (let turn = 0; turn < 60; turn += 1) {
    await page.mouse.wheel(0, 600);
    await page.waitForTimeout(50);
  }
};

export const activityList: Measure = async ({ visit }) => {
  const page = await visit();
  await page.addInitScript(watchBlocks);
  // The wait begins before the page is opened, since an answer that came earlier would be missed.
  const answered = page.waitForResponse((response) =>
    Boolean(response.request().postData()?.includes('"getMinimalActivityList"')),
  );
  const time = await timeToList(page, "/#activity?sortCriteria=date", list);
  // These times end with the first byte of the answer, so the download of its body is not in the
  // server's figure.
  const { requestStart, responseStart } = (await answered).request().timing();
  await settle(page);
  // What the program reads for all screens comes before.
  const opening = await takeLongestBlock(page, await page.evaluate(() => window.listTimes.loaded));
  const total = await readTotal(page);
  // Many names have one, so much of the list stays.
  const found = await timeSearch(page, "e", total);
  await settle(page);
  const cleared = await timeSearch(page, "", total);
  await settle(page);
  const searching = await takeLongestBlock(page);
  await scroll(page);
  const scrolling = await takeLongestBlock(page);
  await page.context().close();

  const name = `${total} activities`;
  return [
    { name: `${name}, farm server`, value: toMilliseconds(responseStart - requestStart) },
    { name: `${name}, from data to list`, value: toMilliseconds(time), aim: "1000 ms" },
    { name: `Typed search over ${name}`, value: toMilliseconds(found), aim: "100 ms" },
    { name: `Back to all ${name}`, value: toMilliseconds(cleared), aim: "100 ms" },
    { name: "Longest block while they open", value: opening, aim: "50 ms" },
    { name: "Longest block while they are searched", value: searching, aim: "50 ms" },
    { name: "Longest block while they are scrolled", value: scrolling, aim: "50 ms" },
  ];
};
