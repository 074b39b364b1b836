import type { Page } from "playwright-core";
import type { Bench } from "./openBench.ts";

/** How many times slower than this machine a phone in a cab is taken to be. */
const SLOWNESS = 4;
const VISITS = 5;

const visitOnce = async (page: Page, address: string, content: string) => {
  const devtools = await page.context().newCDPSession(page);
  // The time of the page's own thread, whatever else the machine does meanwhile.
  await devtools.send("Performance.enable", { timeDomain: "threadTicks" });
  await page.goto(address);
  await page.locator(content).first().waitFor();
  const { metrics } = await devtools.send("Performance.getMetrics");
  const seconds = metrics.find(({ name }) => name === "TaskDuration")?.value ?? 0;
  return seconds * 1000 * SLOWNESS;
};

/**
 * How long a slow phone's processor is kept busy until the content stands, in milliseconds: the least
 * of several visits, each with an empty cache.
 */
export const measureBusyTime = async (
  { visit }: Bench,
  { signedIn, address, content }: { signedIn: boolean; address: string; content: string },
): Promise<number> => {
  const times: number[] = [];
  for (let count = 0; count < VISITS; count += 1) {
    const page = await visit({ signedIn });
    times.push(await visitOnce(page, address, content));
    await page.context().close();
  }
  return Math.min(...times);
};
