/*
 * Opens two stores on one temporary folder to check their write lock and their id blocks against
 * each other.
 */
import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { expect, onTestFinished, test } from "vitest";
import { Store } from "./store.ts";

test("two servers on one folder change it in turn, and share no ids", () => {
  const folder = mkdtempSync(join(tmpdir(), "store-"));
  const [first, second] = [new Store(folder), new Store(folder)];
  onTestFinished(() => {
    first.close();
    second.close();
    rmSync(folder, { recursive: true });
  });
  // Both stores share this thread, so waiting the usual five seconds could not free the lock.
  second.first("pragma busy_timeout = 0");
  const change = () => second.run("delete from files");
  // What the second stored after the first has read would have the first refused.
  first.transaction(() => expect(change).toThrow("locked"));
  expect(change).not.toThrow();

  // Sixty ids each exceed a block of 50, so both stores must reserve a second one.
  const ids = Array.from({ length: 120 }, (_, index) => (index % 2 ? first : second).newId());
  expect(new Set(ids).size).toBe(ids.length);
});
