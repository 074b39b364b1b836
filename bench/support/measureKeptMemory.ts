import type { Page } from "playwright-core";

interface Screen {
  address: string;
  /** Finds what shows that the screen stands. */
  content: string;
}

/** Counts bytes, without what could be given back. */
export const measureMemory = async (page: Page): Promise<number> => {
  const devtools = await page.context().newCDPSession(page);
  await devtools.send("HeapProfiler.collectGarbage");
  const { usedSize } = await devtools.send("Runtime.getHeapUsage");
  await devtools.detach();
  return usedSize;
};

const openAndClose = async (page: Page, { address, content }: Screen, times: number) => {
  for (let time = 0; time < times; time += 1) {
    await page.goto(address);
    await page.locator(content).first().waitFor({ state: "attached" });
    await page.goto("/#equipment");
    await page.locator(content).first().waitFor({ state: "detached" });
  }
};

/** How much more memory a page uses after it has opened and closed a screen so many times, in bytes. */
export const measureKeptMemory = async (
  page: Page,
  screen: Screen,
  times: number,
): Promise<number> => {
  // The first openings fill what is kept on purpose.
  await openAndClose(page, screen, 5);
  const before = await measureMemory(page);
  await openAndClose(page, screen, times);
  return (await measureMemory(page)) - before;
};
