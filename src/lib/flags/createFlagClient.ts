/*
 * Wraps a flag source in a client that holds the latest flags, a status and the listeners to tell
 * when either changes. The source starts at once, and the status leaves "pending" a single time,
 * for "ready" or "disabled". Calls meant for the running source wait for the same promise.
 */
import { captureException } from "@/lib/errors/report";
import type { FlagClient, FlagSource, FlagStatus, ReleaseFlags } from "./types";

const reportFailure = (failure: unknown) => {
  // `Object` lets even null or undefined be destructured, so a rejection without a value is still
  // reported.
  const { message, code } = Object(failure);
  captureException(new Error(`LaunchDarkly error: ${message} (code: ${code})`), {
    extra: { logger: "LaunchDarklyFlagLoader", phase: "initialization" },
  });
};

export const createFlagClient = (startSource: FlagSource): FlagClient => {
  let flags: ReleaseFlags = {};
  let status: FlagStatus = "pending";
  const listeners = new Set<() => void>();
  const tellListeners = () => {
    for (const listener of listeners) listener();
  };

  const source = startSource((changedFlags) => {
    flags = changedFlags;
    tellListeners();
  });
  source.then(
    () => {
      status = "ready";
      tellListeners();
    },
    (failure: unknown) => {
      reportFailure(failure);
      status = "disabled";
      tellListeners();
    },
  );

  // A failed start is reported above, so here it is dropped and `tell` doesn't run.
  const whenRunning = (tell: (running: Awaited<typeof source>) => void) => {
    source.then(tell, () => {});
  };

  return {
    getStatus: () => status,
    getFlags: () => flags,
    onChange: (listener) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    describeUser: (user) => whenRunning((running) => running.describeUser?.(user)),
    close: () => whenRunning((running) => running.stop?.()),
  };
};
