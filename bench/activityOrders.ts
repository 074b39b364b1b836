/*
 * Clicks one sort button after another on the same page, and takes for each the time until the
 * page rests and the longest block meanwhile. Every order starts from the one before it, and the
 * first from the order by date in the address.
 */
import { takeLongestBlock, watchBlocks } from "./support/blocks.ts";
import { settle } from "./support/fieldList.ts";
import { toMilliseconds } from "./support/format.ts";
import type { Measure } from "./support/openBench.ts";
import { timeToRest } from "./support/timeToRest.ts";

// From each to the next, so that leaving a long list counts as well.
const orders = ["Field name", "Commodity", "Status", "Category", "Field name", "Date"];

/** Puts thousands of activities into every order. */
export const activityOrders: Measure = async ({ visit }) => {
  const page = await visit();
  await page.addInitScript(watchBlocks);
  await page.goto("/#activity?sortCriteria=date");
  await page.locator("#main tbody a").first().waitFor();
  await settle(page);
  await takeLongestBlock(page);
  const figures = [];
  for (const order of orders) {
    // Without exact, a name also matches buttons that merely contain it, in either case, and a
    // locator that finds several cannot be clicked.
    const time = await timeToRest(page, page.getByRole("button", { name: order, exact: true }));
    const block = await takeLongestBlock(page);
    figures.push(
      { name: `Activities by ${order.toLowerCase()}`, value: toMilliseconds(time), aim: "1000 ms" },
      { name: "Longest block meanwhile", value: block, aim: "50 ms" },
    );
  }
  await page.context().close();
  return figures;
};
