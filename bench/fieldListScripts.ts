/*
 * Measures the size of the JavaScript that the field list loads, on a page opened for this alone
 * and closed afterwards.
 */
import { toKilobytes } from "./support/format.ts";
import { measureScripts } from "./support/measureScripts.ts";
import type { Measure } from "./support/openBench.ts";

export const fieldListScripts: Measure = async ({ visit }) => {
  const page = await visit();
  const size = await measureScripts(page, "/#fields");
  await page.context().close();
  return [
    { name: "JavaScript of the field list (Brotli)", value: toKilobytes(size), aim: "300 kB" },
  ];
};
