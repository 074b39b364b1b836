export { appVersion } from "./appVersion";
export { clearFileCache } from "./clearFileCache";
export { confirmNatively } from "./confirmNatively";
export {
  browserOpenUrl,
  cookiesClearAll,
  type DevicePosition,
  deviceGetInfo,
  directoryCache,
  fileDelete,
  fileRmdir,
  fileStat,
  fileWrite,
  geolocationClearWatch,
  geolocationWatchPosition,
  share,
} from "./device";
export { getNotificationTags } from "./getNotificationTags";
export { getPlatform, type Platform } from "./getPlatform";
export { isFullWeb } from "./isFullWeb";
export { isModernBridge } from "./isModernBridge";
export { isNative } from "./isNative";
export { hideSplashScreen, onAppUrlOpen } from "./launch";
export { logoutMobileUser, logoutUser } from "./logoutUser";
export { mobileNotificationLogIn } from "./mobileNotificationLogIn";
export {
  oneSignalConfigure,
  oneSignalInfo,
  oneSignalLogIn,
  oneSignalLogOut,
  oneSignalOptIn,
} from "./mobileNotifications";
export { mobilePatchEventListeners } from "./mobilePatchEventListeners";
export { navigateToPoint } from "./navigateToPoint";
export { requestNotificationPermission } from "./requestNotificationPermission";
