/*
 * Collects the settings of a build from its environment and adds the version from package.json.
 * Only the listed names are taken, and a variable that is unset or empty is left out altogether.
 */
import { readFileSync } from "node:fs";

/** The values that a build may be given, all optional; src/lib/settings.ts tells what each is for. */
export const settingNames = [
  "CLIENT_VERSION",
  "APOLLO_SHOW_ERRORS",
  "SENTRY_DSN",
  "SENTRY_ENVIRONMENT",
  "FILEPICKER_IO_API_KEY",
  "DEDIVI_DAVUDI_DUZAV",
  "LAUNCHDARKLY_ID",
  "SEGMENT_KEY",
  "PENDO_API_KEY",
  "ONESIGNAL_APP_ID",
  "RUM_APPLICATION_ID",
  "RUM_CLIENT_TOKEN",
  "APP_STORE_ID",
] as const;

export type SettingName = (typeof settingNames)[number];
export type BuildSettings = Partial<Record<SettingName, string>> & { PACKAGE_VERSION: string };

const readVersion = (): string => {
  // Resolved against this module, so the folder from which the build is started doesn't matter.
  const file = new URL("../package.json", import.meta.url);
  return JSON.parse(readFileSync(file, "utf8")).version;
};

export const buildSettings = (environment: NodeJS.ProcessEnv): BuildSettings => ({
  PACKAGE_VERSION: readVersion(),
  ...Object.fromEntries(
    settingNames.flatMap((name) => (environment[name] ? [[name, environment[name]]] : [])),
  ),
});
