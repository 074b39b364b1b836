import { readAddress } from "@/lib/readAddress";
import { callPlugin } from "./callPlugin";

interface FileLocation {
  path: string;
  /** As `directoryCache` gives it. */
  directory: string;
}

/** Other apps and the in-app browser know nothing of this page: a path of its own needs the origin. */
const toWholeAddress = (url: string) =>
  readAddress(url) ? url : (readAddress(url, document.baseURI)?.href ?? url);

/** Opens the address in the in-app browser. */
export const browserOpenUrl = (url: string) =>
  callPlugin<void>("Browser", "open", { url: toWholeAddress(url) });

export const deviceGetInfo = () => callPlugin<{ osVersion: string }>("Device", "getInfo");

/** The name of the device's cache directory in file calls. */
export const directoryCache = () => "CACHE";

export const fileDelete = (options: FileLocation) =>
  callPlugin<void>("Filesystem", "deleteFile", options);

export const fileRmdir = (options: FileLocation & { recursive?: boolean }) =>
  callPlugin<void>("Filesystem", "rmdir", options);

export const fileStat = (options: FileLocation) =>
  callPlugin<{ size: number; uri: string }>("Filesystem", "stat", options);

export const fileWrite = (
  options: FileLocation & { data: string; encoding?: string; recursive?: boolean },
) => callPlugin<{ uri: string }>("Filesystem", "writeFile", options);

export interface DevicePosition {
  coords: { latitude: number; longitude: number };
}

/** Starts watching the device's position; gives the watch's id. */
export const geolocationWatchPosition = (
  options: PositionOptions,
  callback: (position: DevicePosition | null) => void,
) => callPlugin<string>("Geolocation", "watchPosition", options, callback);

export const geolocationClearWatch = (id: string) =>
  callPlugin<void>("Geolocation", "clearWatch", { id });

/** Opens the phone's share sheet. */
export const share = (options: {
  title?: string;
  text?: string;
  url?: string;
  dialogTitle?: string;
}) =>
  callPlugin<{ activityType?: string }>("Share", "share", {
    ...options,
    ...(options.url && { url: toWholeAddress(options.url) }),
  });

/** Clears every cookie of the phone app's web view. */
export const cookiesClearAll = async (): Promise<void> => {
  const { clearAllCookies } = await import("./standardPlugins");
  await clearAllCookies();
};
