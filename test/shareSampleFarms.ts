import { mkdtemp, rm } from "node:fs/promises";
import { tmpdir } from "node:os";
import { join } from "node:path";
import type { TestProject } from "vitest/node";

declare module "vitest" {
  interface ProvidedContext {
    sampleFarms: string;
  }
}

/** A folder for the sample farms that tests plant, until the last of them has ended. */
export const setup = async ({ provide }: TestProject) => {
  const folder = await mkdtemp(join(tmpdir(), "sample-farms-"));
  provide("sampleFarms", folder);
  return () => rm(folder, { recursive: true, force: true });
};
