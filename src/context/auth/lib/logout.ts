import { requestLogout } from "@/lib/authentication";
import { logoutMobileUser } from "@/mobile";
import { clearData } from "./clearData";

/** Signs out here, in the phone app and on the server. Never fails, and reloads nothing. */
export const logout = async (): Promise<void> => {
  await Promise.allSettled([clearData(), logoutMobileUser(), requestLogout()]);
};
