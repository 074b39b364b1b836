/*
 * Checks that the cache itself corrects a computed `isOverdue` when the day changes, with a
 * watcher open and nothing written anew.
 */
import { gql, InMemoryCache } from "@apollo/client";
import { expect, it, onTestFinished, vi } from "vitest";
import { cacheConfig } from "../cache";

it("planned work becomes overdue at midnight, on the page that shows it", () => {
  // Months count from zero, so this is 1 May, 23:58; the five minutes below end at 00:03 on 2 May,
  // past the work's date.
  vi.useFakeTimers({ now: new Date(2026, 4, 1, 23, 58) });
  onTestFinished(() => {
    vi.useRealTimers();
  });
  const cache = new InMemoryCache(cacheConfig);
  const query = gql`{ getActivity(id: 1) { id date status isOverdue @client } }`;
  const work = { __typename: "Activity", id: 1, date: "2026-05-01", status: "PLANNED" };
  cache.writeQuery({ query, data: { getActivity: work } });

  const seen: unknown[] = [];
  const stop = cache.watch<{ getActivity: { isOverdue: boolean } }>({
    query,
    optimistic: true,
    immediate: true,
    callback: ({ result }) => seen.push(result?.getActivity?.isOverdue),
  });
  vi.advanceTimersByTime(5 * 60_000);
  stop();
  expect(seen).toEqual([false, true]);
});
