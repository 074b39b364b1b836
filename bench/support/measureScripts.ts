import { brotliCompressSync } from "node:zlib";
import type { Page } from "playwright-core";

/** The JavaScript that a page downloads until it is quiet, in bytes after Brotli. */
export const measureScripts = async (page: Page, address: string): Promise<number> => {
  const sizes: Promise<number>[] = [];
  page.on("response", (response) => {
    if (response.request().resourceType() !== "script") return;
    sizes.push(response.body().then((script) => brotliCompressSync(script).length));
  });
  await page.goto(address);
  await page.waitForLoadState("networkidle");
  return (await Promise.all(sizes)).reduce((total, size) => total + size, 0);
};
