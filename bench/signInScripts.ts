/*
 * Measures the scripts that the sign-in page downloads for a visitor without a session, who starts
 * with an empty cache.
 */
import { toKilobytes } from "./support/format.ts";
import { measureScripts } from "./support/measureScripts.ts";
import type { Measure } from "./support/openBench.ts";

export const signInScripts: Measure = async ({ visit }) => {
  const page = await visit({ signedIn: false });
  const size = await measureScripts(page, () => page.goto("/#login"));
  await page.context().close();
  return [{ name: "JavaScript of the sign-in (Brotli)", value: toKilobytes(size), aim: "200 kB" }];
};
