/*
 * Times the longest main-thread task in two steps of the activities report: opening the chooser of
 * fields, and loading the report itself.
 */
import { takeLongestBlock, watchBlocks } from "./support/blocks.ts";
import { settle } from "./support/fieldList.ts";
import type { Measure } from "./support/openBench.ts";

/** A year's activities on 1,200 fields. */
export const reports: Measure = async ({ visit }) => {
  const page = await visit();
  await page.addInitScript(watchBlocks);
  await page.goto("/#reports/activities");
  const fields = page.getByRole("combobox", { name: "Fields" });
  await fields.waitFor();
  await settle(page);
  // Empties the list of blocks, so that those of the page's own start don't count towards the
  // choosing.
  await takeLongestBlock(page);
  await fields.press("ArrowDown");
  await page.getByRole("option").first().waitFor();
  await settle(page);
  const choosing = await takeLongestBlock(page);
  await page.keyboard.press("Escape");
  await page.getByRole("button", { name: "Load report" }).click();
  await page.getByText(/^Showing .* results$/).waitFor();
  await settle(page);
  const loading = await takeLongestBlock(page);
  await page.context().close();
  return [
    { name: "Longest block while fields are chosen", value: choosing, aim: "50 ms" },
    { name: "Longest block while a report loads", value: loading, aim: "50 ms" },
  ];
};
