/*
 * Provokes failures of the disk, the port and the page, and checks that `tellFailure` turns each
 * into one line that says what to mend. The failures come from the real store, server and page, so
 * the patterns are tried on the messages these produce.
 */
import { mkdtempSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { expect, onTestFinished, test, vi } from "vitest";
import { tellFailure } from "./failures.ts";
import { listen } from "./listen.ts";
import { openPage } from "./page.ts";
import { Store } from "./store.ts";

const openFolder = () => {
  const folder = mkdtempSync(join(tmpdir(), "failures-"));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  writeFileSync(join(folder, "farm.sqlite"), "no database ".repeat(1000));
  return folder;
};

const fillDisk = () => {
  const store = new Store();
  store.first("pragma max_page_count = 20");
  store.transaction(() => {
    // 99 rows of 4,000 characters need some 396,000 bytes; 20 pages of SQLite's usual 4,096 bytes
    // hold about 82,000.
    for (let id = 1; id < 100; id++) {
      store.run("insert into records values (?, 1, '', ?)", id, "x".repeat(4000));
    }
  });
};

test.each<[string, () => unknown]>([
  ["are damaged", () => new Store(openFolder())],
  ["can't be written", () => new Store(join(openFolder(), "farm.sqlite"))],
  ["disk is full", fillDisk],
  ["PORT", () => listen(async () => new Response(), 99_999)],
  ["npm run build", () => openPage("/nowhere")],
])("tells in a line what to mend: %s", async (text, fail) => {
  const told = vi.spyOn(console, "error").mockImplementation(() => {});
  // The async wrapper turns an error thrown at once into a rejection, so both kinds reach
  // `tellFailure`.
  await (async () => fail())().catch(tellFailure);
  expect(told.mock.lastCall).toEqual([expect.stringContaining(text)]);
});
