import { memoize } from "lodash-es";
import { captureException } from "@/lib/errors/report";
import { maskSecrets } from "@/lib/secrets";
import { createInstance } from "./createInstance";
import type { KeyValueStore } from "./KeyValueStore";

/** Opened by its first use. The sign-out page empties the same one. */
const openAppData = memoize(() => createInstance({ name: "Tanquill", storeName: "AppData" }));

const reported = async <Answer>(
  method: keyof KeyValueStore,
  args: unknown[],
  operation: Promise<Answer>,
): Promise<Answer> => {
  try {
    return await operation;
  } catch (error) {
    const extra = { logger: "storage", phase: "default", method, arguments: args };
    captureException(error, { extra });
    throw error;
  }
};

/** The application's own data in this browser. A failure is reported and reaches the caller. */
export const storage: KeyValueStore = {
  getItem: (key) => reported("getItem", [key], openAppData().getItem(key)),
  setItem: (key, value) => {
    // A report masks by name, and in this list the value would have none.
    const shown = maskSecrets({ [key]: value })[key];
    return reported("setItem", [key, shown], openAppData().setItem(key, value));
  },
  removeItem: (key) => reported("removeItem", [key], openAppData().removeItem(key)),
  clear: () => reported("clear", [], openAppData().clear()),
};
