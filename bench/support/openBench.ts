import { mkdtemp, rm } from "node:fs/promises";
import { tmpdir } from "node:os";
import { join } from "node:path";
import type { Page } from "playwright-core";
import { startProgram } from "../../server/program.ts";
import { sampleEmail, samplePassword } from "../../server/sample/people.ts";
import type { SampleSize } from "../../server/sample/sample.ts";
import { launchChromium } from "../../test/chromium.ts";

interface Figure {
  name: string;
  /** With its unit. */
  value: string;
  /** What it should be at most. */
  aim?: string;
}

export interface Bench {
  /** A fresh browser with an empty cache, signed in unless told otherwise. */
  visit: (options?: { signedIn?: boolean; width?: number }) => Promise<Page>;
}

/** Takes a page's measure. It closes the pages that it visits. */
export type Measure = (bench: Bench) => Promise<Figure[]>;

/** The built program with a sample farm in a temporary folder, and a browser. */
export const openBench = async (size: SampleSize) => {
  const folder = await mkdtemp(join(tmpdir(), "bench-"));
  const program = await startProgram({ port: 0, folder, size });
  const browser = await launchChromium();

  const visit: Bench["visit"] = async ({ signedIn = true, width = 1280 } = {}) => {
    const context = await browser.newContext({
      baseURL: program.origin,
      viewport: { width, height: 800 },
    });
    // The runner marks functions with their names, also those that are sent into the page.
    await context.addInitScript({ content: "globalThis.__name = (marked) => marked;" });
    if (signedIn) {
      const data = { email: sampleEmail("admin"), password: samplePassword };
      await context.request.post("/v2.0/users/login", { data });
    }
    return context.newPage();
  };

  const close = async () => {
    await browser.close();
    program.close();
    await rm(folder, { recursive: true, force: true });
  };
  return { visit, close };
};
