/*
 * Starts a LaunchDarkly client, passes its flags to `publish` at first and after changes, and
 * returns the calls that describe the user anew or stop it.
 */
import { initialize } from "launchdarkly-js-client-sdk";
import { maskText } from "@/lib/secrets";
import type { FlagUser, ReleaseFlags } from "./types";

const secondsToStart = 5;

const toContext = (user: FlagUser | null) =>
  user ? { kind: "user", ...user } : { kind: "user", anonymous: true };

/** Starts the flag service for this person, or for an unknown visitor. */
export const startLaunchDarkly = async (
  clientId: string,
  user: FlagUser | null,
  publish: (flags: ReleaseFlags) => void,
) => {
  const client = initialize(clientId, toContext(user), {
    eventUrlTransformer: maskText,
    fetchGoals: false,
  });
  try {
    await client.waitForInitialization(secondsToStart);
  } catch (failure) {
    // After a failure the caller gets nothing to stop the client with, so it must be closed here.
    void client.close();
    throw failure;
  }
  // Published before the return, so the flags are in place when `createFlagClient` sets the status
  // to "ready".
  publish(client.allFlags());
  client.on("change", () => publish(client.allFlags()));
  return {
    describeUser: (described: FlagUser | null) => {
      // Other flags are told by "change".
      client
        .identify(toContext(described))
        .catch((error: unknown) => console.warn("The flag service keeps the former user:", error));
    },
    stop: () => void client.close(),
  };
};
