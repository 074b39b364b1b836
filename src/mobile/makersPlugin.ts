import { callPlugin } from "./callPlugin";
import { injectedBridge } from "./injectedBridge";
import { isModernBridge } from "./isModernBridge";

/** Where the oldest apps keep the two operations of our own native plugin. */
const oldPlugins = { logoutUser: "User", requestNotificationPermission: "MobileNotification" };

/** Calls our own native plugin of the apps that are not full-web yet. */
export const callMakersPlugin = async (operation: keyof typeof oldPlugins): Promise<unknown> => {
  if (isModernBridge) return callPlugin("GraindelZuvu", operation);
  return injectedBridge()?.Plugins?.[oldPlugins[operation]]?.[operation]?.();
};
