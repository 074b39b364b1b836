import { isNative } from "./isNative";

/** From this version on the phone app leaves push notifications and signing out to the web code. */
const firstFullWebVersion = "7.1.0";

/** Whether the installed phone app is of that newest generation. */
export const isFullWeb = async (): Promise<boolean> => {
  if (!isNative()) return false;
  try {
    const [{ callStandardPlugin }, { gte }] = await Promise.all([
      import("./standardPlugins"),
      import("semver"),
    ]);
    const { version } = await callStandardPlugin<{ version: string }>("App", "getInfo");
    return gte(version, firstFullWebVersion);
  } catch {
    // Older apps have no such plugin, or a version of another form.
    return false;
  }
};
