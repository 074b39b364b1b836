/*
 * Checks the shared storage object and createInstance with idb-keyval and the error report mocked,
 * so no database is opened. The shared store is memoized, so the first test is the one that sees
 * createStore called with the application's names.
 */
import * as keyval from "idb-keyval";
import { afterEach, expect, it, vi } from "vitest";
import { captureException } from "@/lib/errors/report";
import { createInstance, storage } from ".";

// The mocked functions return undefined, so the store itself is undefined in the calls below, and
// a get finds nothing.
vi.mock("idb-keyval");
vi.mock("@/lib/errors/report", () => ({ captureException: vi.fn() }));
// Without it openStore would throw before it reaches the mocks.
vi.stubGlobal("indexedDB", {});

afterEach(() => {
  vi.clearAllMocks();
});

it("keeps values in the application's own database", async () => {
  expect(await storage.setItem("key", { value: 1 })).toEqual({ value: 1 });
  expect(keyval.createStore).toHaveBeenCalledWith("Tanquill", "AppData");
  expect(keyval.set).toHaveBeenCalledWith("key", { value: 1 }, undefined);
  expect(await storage.getItem("other")).toBeNull();
});

it("reports a failure without its secrets, and hands it on", async () => {
  const full = new Error("full");
  vi.mocked(keyval.set).mockRejectedValueOnce(full);
  await expect(storage.setItem("token", "abc")).rejects.toBe(full);
  // The value is masked because its key, "token", matches the secret names; the key itself stays
  // readable.
  expect(captureException).toHaveBeenCalledWith(full, {
    extra: {
      logger: "storage",
      phase: "default",
      method: "setItem",
      arguments: ["token", "***"],
    },
  });
});

it("gives a store that fails where the browser refuses one", async () => {
  vi.mocked(keyval.createStore).mockImplementationOnce(() => {
    throw new Error("refused");
  });
  // Calls createInstance directly, since `storage` keeps the store that an earlier test opened.
  const store = createInstance({ name: "a", storeName: "b" });
  expect(captureException).toHaveBeenCalledWith(new Error("refused"), {
    extra: { logger: "storage", phase: "initialization" },
  });
  await expect(store.clear()).rejects.toThrow("Call to clear() failed due to initialization error");
});
