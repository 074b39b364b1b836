/*
 * Measures the page of a year's profit: the farm server's answer, the time from data to tables,
 * and the longest block while the page opens, is sorted and is scrolled. The steps run on one
 * page, and the block is taken after each, before the next begins. Only the table of corn is
 * sorted, while the scroll goes over the page as a whole.
 */
import type { Page } from "playwright-core";
import { takeLongestBlock, watchBlocks } from "./support/blocks.ts";
import { settle } from "./support/fieldList.ts";
import { toMilliseconds } from "./support/format.ts";
import type { Measure } from "./support/openBench.ts";
import { timeToList } from "./support/timeToList.ts";

const list = { answer: '{"data":{"profitAndLossData":', content: "#main section table" };

const scroll = async (page: Page) => {
  await page.mouse.move(700, 500);
  for (let turn = 0; turn < 60; turn += 1) {
    await page.mouse.wheel(0, 600);
    await page.waitForTimeout(50);
  }
};

/** The year's profit on 1,200 fields. */
export const profitAndLoss: Measure = async ({ visit }) => {
  const page = await visit();
  await page.addInitScript(watchBlocks);
  // Listens before the page is opened, so that the answer cannot slip by. The request is known by
  // the name of its query in the body.
  const answered = page.waitForResponse((response) =>
    Boolean(response.request().postData()?.includes('"GetProfitAndLossForYear"')),
  );
  const time = await timeToList(page, "/#profit_and_loss", list);
  // From sending the request to the first byte of the answer, without the download of the rest.
  const { requestStart, responseStart } = (await answered).request().timing();
  await settle(page);
  // What the program reads for all screens comes before.
  const opening = await takeLongestBlock(page, await page.evaluate(() => window.listTimes.loaded));
  const corn = page.getByRole("region", { name: "Corn" });
  // Looked up within the region of corn, since other crops may have the same words.
  await corn.getByText("Revenue summary").scrollIntoViewIfNeeded();
  await corn.getByText("profit / loss").click();
  await settle(page);
  const sorting = await takeLongestBlock(page);
  await scroll(page);
  const scrolling = await takeLongestBlock(page);
  await page.context().close();

  return [
    {
      name: "Profit of a year, farm server",
      value: toMilliseconds(responseStart - requestStart),
      aim: "2000 ms",
    },
    { name: "From data to the page of profit", value: toMilliseconds(time), aim: "1000 ms" },
    { name: "Longest block while it opens", value: opening, aim: "50 ms" },
    { name: "Longest block while it is sorted", value: sorting, aim: "50 ms" },
    { name: "Longest block while it is scrolled", value: scrolling, aim: "50 ms" },
  ];
};
