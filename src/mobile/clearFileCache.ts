import { phoneAppSettings } from "@/lib/settings";
import { directoryCache, fileRmdir } from "./device";
import { isNative } from "./isNative";

/** Removes the files that the phone app keeps for the signed-in person. */
export const clearFileCache = async (): Promise<void> => {
  if (!isNative()) return;
  await fileRmdir({
    path: phoneAppSettings.applicationId,
    directory: directoryCache(),
    recursive: true,
  });
};
