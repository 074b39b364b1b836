/*
 * Measures what opening the activity form costs: the scripts it loads, the time from the click to
 * the form, and the longest block while the form and then its crops open. The page settles before
 * every reading of a block, and each reading follows right after its own step, so the order of the
 * steps decides what a figure covers.
 */
import { takeLongestBlock, watchBlocks } from "./support/blocks.ts";
import { settle } from "./support/fieldList.ts";
import { toKilobytes, toMilliseconds } from "./support/format.ts";
import { measureScripts } from "./support/measureScripts.ts";
import type { Measure } from "./support/openBench.ts";

export const activityForm: Measure = async ({ visit }) => {
  const page = await visit();
  await page.addInitScript(watchBlocks);
  await page.goto("/#activity");
  await settle(page);
  await takeLongestBlock(page);

  const crops = page.getByText("Select field crops");
  // Set inside the callback, because measureScripts hands back the size of the scripts and not the
  // time.
  let time = 0;
  const scripts = await measureScripts(page, async () => {
    const start = performance.now();
    await page.getByRole("button", { name: "Log activity" }).first().click();
    await crops.waitFor();
    time = performance.now() - start;
  });
  await settle(page);
  const opening = await takeLongestBlock(page);
  await crops.click();
  await settle(page);
  const choosing = await takeLongestBlock(page);
  await page.context().close();

  return [
    { name: "JavaScript of the activity form (Brotli)", value: toKilobytes(scripts) },
    { name: "From the click to the activity form", value: toMilliseconds(time) },
    { name: "Longest block while it opens", value: opening, aim: "50 ms" },
    { name: "Longest block while its crops open", value: choosing, aim: "50 ms" },
  ];
};
