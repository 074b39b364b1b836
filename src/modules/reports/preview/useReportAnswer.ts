import { useEffect, useState } from "react";
import { nameSender } from "@/lib/ajax";
import { type Entry, getRunAddress } from "../reportValues";

interface ReportAnswer {
  data?: unknown;
  hasFailed: boolean;
  isLoading: boolean;
  /** The server has answered that there is nothing to report of. A lost answer tells nothing. */
  isUnknown?: boolean;
}

const loading: ReportAnswer = { hasFailed: false, isLoading: true };
const failed: ReportAnswer = { hasFailed: true, isLoading: false };

const runReport = async (address: string, signal: AbortSignal): Promise<ReportAnswer> => {
  const response = await fetch(address, {
    cache: "no-store",
    headers: { ...nameSender(), "Content-Type": "application/json" },
    signal,
  });
  if (!response.ok) return { ...failed, isUnknown: response.status < 500 };
  return { data: await response.json(), hasFailed: false, isLoading: false };
};

/** It may take the server half a minute. */
const LONGEST_RUN = 120_000;

/** Runs a report, again for each new list of entries. */
export const useReportAnswer = (id: number | string, entries: readonly Entry[]) => {
  const [answer, setAnswer] = useState(loading);
  const [tries, setTries] = useState(1);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each try runs it
  useEffect(() => {
    const request = new AbortController();
    const settle = (result: ReportAnswer) => request.signal.aborted || setAnswer(result);
    setAnswer(loading);
    runReport(getRunAddress(id, "json", entries), request.signal).then(settle, () =>
      settle(failed),
    );
    const timer = setTimeout(() => {
      settle(failed);
      request.abort();
    }, LONGEST_RUN);
    return () => {
      clearTimeout(timer);
      request.abort();
    };
  }, [id, entries, tries]);
  return { ...answer, readAgain: () => setTries(tries + 1) };
};
