/*
 * Measures the list of contracts as it opens, grows to its end, is scrolled back and has one
 * contract edited. The steps share one page and must keep their order: scrolling back needs the
 * list at its full length, and the count found at the end names the figures.
 */
import type { Page } from "playwright-core";
import { takeLongestBlock, watchBlocks } from "./support/blocks.ts";
import { settle } from "./support/fieldList.ts";
import { toMilliseconds } from "./support/format.ts";
import type { Measure } from "./support/openBench.ts";
import { timeToList } from "./support/timeToList.ts";

const list = { answer: '{"data":{"getCashContracts":', content: "#main tbody[data-index]" };

/** Goes on to the last contract, and tells how many there are. */
const scrollToEnd = async (page: Page) => {
  await page.mouse.move(700, 500);
  // Both values are read in one call, so they belong to the same moment. Read apart, more
  // contracts could arrive between them.
  const readPosition = () =>
    page.evaluate(() => ({
      last: Number(
        [...document.querySelectorAll("tbody[data-index]")].at(-1)?.getAttribute("data-index"),
      ),
      isLoading: Boolean(document.querySelector("#main [role=status]")),
    }));
  let position = await readPosition();
  // Contracts come in parts as the page is scrolled, and it goes on while a status element stands
  // in the main part. The position that ends the loop is the one that gives the count.
  while (position.isLoading) {
    await page.mouse.wheel(0, 2000);
    await page.waitForTimeout(50);
    position = await readPosition();
  }
  // Rows count from 0, so a last row 249 means 250 contracts. With no row at all the result is
  // NaN.
  return position.last + 1;
};

const scroll = async (page: Page, distance: number) => {
  for (let turn = 0; turn < 60; turn += 1) {
    await page.mouse.wheel(0, distance);
    await page.waitForTimeout(50);
  }
};

/** The contracts of a farm that sells by the truck. */
export const contractList: Measure = async ({ visit }) => {
  const page = await visit();
  await page.addInitScript(watchBlocks);
  const answered = page.waitForResponse((response) =>
    Boolean(response.request().postData()?.includes('"listCashContracts"')),
  );
  const time = await timeToList(page, "/#contracts", list);
  const { requestStart, responseStart } = (await answered).request().timing();
  await settle(page);
  // What the program reads for all screens comes before.
  const opening = await takeLongestBlock(page, await page.evaluate(() => window.listTimes.loaded));
  const count = await scrollToEnd(page);
  const growing = await takeLongestBlock(page);
  // A negative distance goes up: 60 turns ask for 180,000 pixels. The mouse still lies over the
  // list, where scrollToEnd put it.
  await scroll(page, -3000);
  const scrolling = await takeLongestBlock(page);
  await page.getByRole("button", { name: "Details" }).first().click();
  await page.getByRole("button", { name: "Edit Details" }).click();
  await settle(page);
  const editing = await takeLongestBlock(page);
  await page.context().close();

  const name = `${count} contracts`;
  return [
    { name: `${name}, farm server`, value: toMilliseconds(responseStart - requestStart) },
    { name: "From data to the first contracts", value: toMilliseconds(time), aim: "1000 ms" },
    { name: "Longest block while they open", value: opening, aim: "50 ms" },
    { name: `Longest block while ${name} come`, value: growing, aim: "50 ms" },
    { name: "Longest block while they are scrolled", value: scrolling, aim: "50 ms" },
    { name: "Longest block while one is edited", value: editing, aim: "50 ms" },
  ];
};
