import { isPlainObject, omit } from "lodash-es";
import { useMemo } from "react";
import { useRestSuspenseQuery } from "@/hooks/useRestSuspenseQuery";
import { defaultCache } from "../../cache";
import { getUserConfig } from "../queries/getUserConfig";
import { saveUserConfig } from "../saveUserConfig";
import type { UserConfigValues } from "../schemas/UserConfigSchema";

/** Reads a person's screen choices, all or one, and changes one or several. */
export interface UserConfigAccessor {
  (): UserConfigValues;
  <Key extends keyof UserConfigValues>(key: Key): UserConfigValues[Key];
  (changes: Partial<UserConfigValues>): void;
  /** Without a value the choice returns to its default. */
  <Key extends keyof UserConfigValues>(key: Key, value: UserConfigValues[Key] | null): void;
}

const withChange = (config: object, args: unknown[]): object => {
  const [subject, value] = args;
  if (isPlainObject(subject)) return { ...config, ...Object(subject) };
  if (args.length !== 2 || typeof subject !== "string") return config;
  return value === null || value === undefined
    ? omit(config, subject)
    : { ...config, [subject]: value };
};

/** What is shown at this moment: a save that waits for its answer is in it already. */
const readConfig = () => defaultCache.readQuery({ query: getUserConfig }, true)?.userConfig;

export const useUserConfig = (): UserConfigAccessor => {
  const { data } = useRestSuspenseQuery(getUserConfig);

  return useMemo(() => {
    const access = (...args: unknown[]) => {
      const config = readConfig() ?? data.userConfig ?? {};
      if (!args.length) return config;
      if (args.length === 1 && typeof args[0] === "string") return Object(config)[args[0]];
      // The screens show by themselves that a save has failed.
      saveUserConfig(withChange(config, args)).catch(() => {});
    };
    return access as UserConfigAccessor;
  }, [data]);
};
