import { callPlugin } from "./callPlugin";
import { cookiesClearAll } from "./device";
import { isFullWeb } from "./isFullWeb";
import { callMakersPlugin } from "./makersPlugin";
import { oneSignalLogOut } from "./mobileNotifications";

/** Signs the phone app out in the way of its generation. */
export const logoutUser = async (): Promise<unknown> => {
  if (!(await isFullWeb())) return callMakersPlugin("logoutUser");
  try {
    oneSignalLogOut();
  } finally {
    // They hold the session, so they go in any case.
    await cookiesClearAll();
    void callPlugin("Preferences", "clear");
  }
};

/** Signs the phone app out; signing out of the program never fails because of it. */
export const logoutMobileUser = async (): Promise<void> => {
  await logoutUser().catch(() => {});
};
