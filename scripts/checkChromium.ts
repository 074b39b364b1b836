/** Says at once what the tests need, instead of failing one by one at their end. */
import { existsSync } from "node:fs";
import { findChromium } from "../test/chromium.ts";

const path = findChromium();
if (!path || !existsSync(path)) {
  console.error(
    path
      ? `There is no Chromium at ${path}, which CHROMIUM_PATH names.`
      : "The tests need Chromium or Chrome. Install it (Debian: apt-get install chromium), or name it in CHROMIUM_PATH.",
  );
  process.exitCode = 1;
}
