import { marketingClient } from "./clients";

/** Those of the named queries that a screen shows: the client complains about all others. */
export const listShown = (queryNames: readonly string[]): string[] => {
  const shown = new Set([...marketingClient.getObservableQueries()].map((one) => one.queryName));
  return queryNames.filter((name) => shown.has(name));
};
