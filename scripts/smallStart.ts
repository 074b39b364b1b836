import type { Plugin } from "vite";
import { collectNeeded, getChunk, listChunks } from "./bundle.ts";

/** Characters of script that a page may wait for before it asks who is signed in. */
const LIMIT = 25_000;

/** Fails the build when a page's first script imports something large, which every first visit waits for. */
export const smallStart: Plugin = {
  name: "small-start",
  apply: "build",
  generateBundle(_options, bundle) {
    for (const { facadeModuleId, fileName, isEntry } of listChunks(bundle)) {
      // The pages of tests take what they like.
      if (!isEntry || facadeModuleId?.includes("/test/pages/")) continue;
      const sizes = [...collectNeeded(bundle, fileName)].map(
        (file) => [file, getChunk(bundle, file)?.code.length ?? 0] as const,
      );
      const total = sizes.reduce((sum, [, size]) => sum + size, 0);
      if (total <= LIMIT) continue;
      const list = sizes.map(([file, size]) => `${file} (${size})`).join(", ");
      this.error(
        `${fileName} can't start without ${total} characters of script, and ${LIMIT} are the most: ${list}. Import what is large later, or name it in the group "start" (scripts/scriptGroups.ts).`,
      );
    }
  },
};
