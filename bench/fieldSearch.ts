/*
 * Measures a search typed over all fields and the return to the full list. The second search needs
 * the first, since it clears what was typed, and the page settles between them so that neither
 * time holds the other's work.
 */
import { settle } from "./support/fieldList.ts";
import { toMilliseconds } from "./support/format.ts";
import type { Measure } from "./support/openBench.ts";
import { timeSearch } from "./support/timeSearch.ts";

export const fieldSearch: Measure = async ({ visit }) => {
  const page = await visit();
  await page.goto("/#fields");
  await settle(page);
  // Most names have one, so most fields stay.
  const found = await timeSearch(page, "e", 1200);
  await settle(page);
  const cleared = await timeSearch(page, "", 1200);
  await page.context().close();
  return [
    { name: "Typed search over 1,200 fields", value: toMilliseconds(found), aim: "100 ms" },
    { name: "Back to all 1,200 fields", value: toMilliseconds(cleared), aim: "100 ms" },
  ];
};
