import { attempt } from "lodash-es";
import { fetchInTime } from "./fetchInTime";

const storageKey = "unansweredChanges";
export const GIVEN_UP_HEADER = "x-given-up";

/** An activity on all fields of a large farm is hundreds of changes, and headers have a limit. */
const mostAtOnce = 50;

/** The keys of changes whose page or form still waits for the answer. */
const awaited = new Set<string>();

/** The keys of changes that got no answer, and for which nobody waits any more. */
const givenUp = new Set<string>();

/** The next page gives up what this one leaves: its user can't know of it, and may make it anew. */
const leaveToNextPage = () => {
  const keys = [...awaited, ...givenUp].join(" ");
  attempt(() => localStorage.setItem(storageKey, keys));
};

const takeFromLastPage = () => {
  const keys = attempt(() => localStorage.getItem(storageKey));
  if (typeof keys !== "string" || !keys) return;
  attempt(() => localStorage.removeItem(storageKey));
  for (const key of keys.split(" ")) givenUp.add(key);
};

export const awaitAnswer = (key: string): void => {
  window.addEventListener("pagehide", leaveToNextPage);
  awaited.add(key);
};

export const forgetChange = (key: string): void => {
  awaited.delete(key);
  givenUp.delete(key);
};

/** The server shall not make this change any more, should it still arrive. The next change says so. */
export const giveUpChange = (key: string): void => {
  awaited.delete(key);
  givenUp.add(key);
};

/** As many as the server takes at once. The others wait for the next change. */
export const listGivenUp = (): string[] => {
  takeFromLastPage();
  return [...givenUp].slice(0, mostAtOnce);
};

/**
 * Makes sure that no change which was given up is made any more, before the page reads what the farm
 * holds. Without an answer the next change tells the server.
 */
export const settleGivenUp = async (): Promise<void> => {
  const keys = listGivenUp();
  if (!keys.length) return;
  const headers = { [GIVEN_UP_HEADER]: keys.join(" ") };
  const { ok } = await fetchInTime("/v2.0/changes", { headers, method: "POST" });
  if (!ok) return;
  for (const key of keys) givenUp.delete(key);
  await settleGivenUp();
};
