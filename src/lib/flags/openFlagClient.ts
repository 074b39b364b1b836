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

/**
 * The flag client of this person, or of a visitor. Dialogs with providers of their own share it. It stays
 * while the person does: another one would replace the page, with all that is typed in it.
 */
export const openFlagClient = (user: FlagUser | null): FlagClient => {
  if (!open || open.user?.key !== user?.key) {
    open?.client.close();
    open = { user, client: createClient(user) };
  } else if (!isEqual(open.user, user)) {
    open.user = user;
    open.client.describeUser(user);
  }
  return open.client;
};
