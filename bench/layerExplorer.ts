import type { Page } from "playwright-core";
import { takeLongestBlock, watchBlocks } from "./support/blocks.ts";
import { settle } from "./support/fieldList.ts";
import { toKilobytes } from "./support/format.ts";
import type { Measure } from "./support/openBench.ts";

const OPENINGS = 50;

/** The address of the first field's pictures. */
const findAddress = async (page: Page) => {
  await page.goto("/#fields");
  const href = await page.locator("#main article a").first().getAttribute("href");
  return `/#map/${href?.split("/").at(-1)}/layers?type=imagery`;
};

/** In bytes, without what could be given back. */
const measureMemory = async (page: Page): Promise<number> => {
  const devtools = await page.context().newCDPSession(page);
  await devtools.send("HeapProfiler.collectGarbage");
  const { usedSize } = await devtools.send("Runtime.getHeapUsage");
  await devtools.detach();
  return usedSize;
};

const openAndClose = async (page: Page, address: string, times: number) => {
  for (let time = 0; time < times; time += 1) {
    await page.goto(address);
    await page.locator("#map-wrapper .leaflet-image-layer").waitFor();
    await page.goto("/#equipment");
    await page.locator("#map-wrapper").waitFor({ state: "detached" });
  }
};

const step = async (page: Page) => {
  for (let turn = 0; turn < 10; turn += 1) {
    await page.keyboard.press(turn % 2 ? "ArrowRight" : "ArrowLeft");
    await page.waitForTimeout(200);
  }
};

/** Steps through the pictures of a field, and opens and closes its map many times. */
export const layerExplorer: Measure = async ({ visit }) => {
  const page = await visit();
  const address = await findAddress(page);
  await page.goto(address);
  await settle(page);
  await page.evaluate(watchBlocks);
  await step(page);
  const stepping = await takeLongestBlock(page);

  // The first openings fill what is kept on purpose.
  await openAndClose(page, address, 5);
  const before = await measureMemory(page);
  await openAndClose(page, address, OPENINGS);
  const kept = (await measureMemory(page)) - before;
  await page.context().close();

  return [
    { name: "Longest block while stepping through pictures", value: stepping, aim: "50 ms" },
    { name: `Memory kept by ${OPENINGS} openings of the map`, value: toKilobytes(kept) },
  ];
};
