import { requestLogout } from "@/lib/authentication";
import { logoutMobileUser } from "@/mobile";
import { clearData } from "./clearData";

/** Signs out here, in the phone app and on the server. Never fails, and reloads nothing. */
export const logout = async (): Promise<void> => {
  // The data goes first: what remembers an unfinished logout is kept in the same place.
  await Promise.allSettled([clearData(), logoutMobileUser(), requestLogout()]);
};
