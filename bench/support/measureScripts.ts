import { brotliCompressSync } from "node:zlib";
import type { Page, Response } from "playwright-core";

/** The JavaScript that a page downloads for a step until it is quiet, in bytes after Brotli. */
export const measureScripts = async (page: Page, step: () => Promise<unknown>): Promise<number> => {
  const sizes: Promise<number>[] = [];
  const add = (response: Response) => {
    if (response.request().resourceType() !== "script") return;
    sizes.push(response.body().then((script) => brotliCompressSync(script).length));
  };
  page.on("response", add);
  await step();
  await page.waitForLoadState("networkidle");
  page.off("response", add);
  return (await Promise.all(sizes)).reduce((total, size) => total + size, 0);
};
