import { isEqual } from "lodash-es";
import { settings } from "@/lib/settings";
import { createFlagClient } from "./createFlagClient";
import { startLocalFlags } from "./localFlags";
import type { FlagClient, FlagUser } from "./types";

let open: { user: FlagUser | null; client: FlagClient } | undefined;

const createClient = (user: FlagUser | null): FlagClient => {
  const { flagClientId } = settings;
  if (!flagClientId) return createFlagClient(startLocalFlags);
  return createFlagClient(async (publish) => {
    const { startLaunchDarkly } = await import("./launchDarkly");
    return startLaunchDarkly(flagClientId, user, publish);
  });
};

/** The flag client of this person, or of a visitor. Dialogs with providers of their own share it. */
export const openFlagClient = (user: FlagUser | null): FlagClient => {
  if (open && isEqual(open.user, user)) return open.client;
  open?.client.close();
  open = { user, client: createClient(user) };
  return open.client;
};
