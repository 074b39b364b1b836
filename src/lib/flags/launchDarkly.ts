import { initialize } from "launchdarkly-js-client-sdk";
import { maskText } from "@/lib/secrets";
import type { FlagUser, ReleaseFlags } from "./types";

const secondsToStart = 5;

/** Starts the flag service for this person, or for an unknown visitor. */
export const startLaunchDarkly = async (
  clientId: string,
  user: FlagUser | null,
  publish: (flags: ReleaseFlags) => void,
) => {
  const context = user ? { kind: "user", ...user } : { kind: "user", anonymous: true };
  const client = initialize(clientId, context, {
    eventUrlTransformer: maskText,
    fetchGoals: false,
  });
  try {
    await client.waitForInitialization(secondsToStart);
  } catch (failure) {
    void client.close();
    throw failure;
  }
  publish(client.allFlags());
  client.on("change", () => publish(client.allFlags()));
  return () => void client.close();
};
