import type { WatchQueryFetchPolicy } from "@apollo/client";

interface PolicyContext {
  initialFetchPolicy: WatchQueryFetchPolicy;
  reason: "after-fetch" | "variables-changed";
}

/**
 * The `nextFetchPolicy` of a question whose records are changed on the same screen. By "cache-first" a
 * change isn't shown while the records are asked for again, and never if that fails. Once the question
 * is asked, "cache-and-network" sends no more than that one. `loading` may be true beside `data` then.
 */
export const followChanges = (
  policy: WatchQueryFetchPolicy,
  { initialFetchPolicy, reason }: PolicyContext,
): WatchQueryFetchPolicy => {
  if (reason === "variables-changed") return initialFetchPolicy;
  return policy === "cache-first" ? "cache-and-network" : policy;
};
