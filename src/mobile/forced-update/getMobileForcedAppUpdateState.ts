/*
 * Compares the installed version with the range that the flag names for this platform.
 */
import { appVersion, getPlatform, isNative } from "@/mobile";
import { MobileForcedAppUpdateConfigSchema } from "./MobileForcedAppUpdateConfigSchema";

export interface MobileForcedAppUpdateState {
  appIsDeprecated: boolean;
}

const findDeprecatedRange = (config: unknown): string | undefined => {
  const platform = getPlatform();
  // strict forbids conversions, and both platforms must be present even though one is read.
  if (
    platform === "web" ||
    !MobileForcedAppUpdateConfigSchema.isValidSync(config, { strict: true })
  )
    return undefined;
  return config[platform].deprecatedRange;
};

/** Whether the installed phone app is outdated; nothing in a browser and without a flag. */
export const getMobileForcedAppUpdateState = async (
  config: unknown,
): Promise<MobileForcedAppUpdateState | undefined> => {
  if (!isNative() || !config) return undefined;
  const version = await appVersion();
  if (!version) return undefined;
  const range = findDeprecatedRange(config);
  const { satisfies } = await import("semver");
  // 2.0.0 satisfies "<=2.2.2" and gives true; a missing range, or a version or range that semver
  // can't read, gives false.
  return { appIsDeprecated: Boolean(range && satisfies(version, range)) };
};
