import { isPlainObject } from "lodash-es";
import { useMemo } from "react";
import { useRestSuspenseQuery } from "@/hooks/useRestSuspenseQuery";
import { getUserConfig } from "../queries/getUserConfig";
import { readUserConfig, saveUserConfig } from "../saveUserConfig";
import { UserConfigSchema, type UserConfigValues } from "../schemas/UserConfigSchema";

/** Reads a person's screen choices, all or one, and changes one or several. */
export interface UserConfigAccessor {
  (): UserConfigValues;
  <Key extends keyof UserConfigValues>(key: Key): UserConfigValues[Key];
  (changes: Partial<UserConfigValues>): void;
  /** Without a value the choice returns to its default. */
  <Key extends keyof UserConfigValues>(key: Key, value: UserConfigValues[Key] | null): void;
}

const readChanges = (args: unknown[]): Partial<UserConfigValues> => {
  const [subject, value] = args;
  if (isPlainObject(subject)) return Object(subject);
  return args.length === 2 && typeof subject === "string" ? { [subject]: value ?? undefined } : {};
};

export const useUserConfig = (): UserConfigAccessor => {
  // Without the choices, the screens open as they do for everybody.
  const { data } = useRestSuspenseQuery(getUserConfig, { errorPolicy: "all" });

  return useMemo(() => {
    const access = (...args: unknown[]) => {
      const config = readUserConfig() ?? data?.userConfig ?? UserConfigSchema.cast({});
      if (!args.length) return config;
      if (args.length === 1 && typeof args[0] === "string") return Object(config)[args[0]];
      // The screens show by themselves that a save has failed.
      saveUserConfig(readChanges(args)).catch(() => {});
    };
    return access as UserConfigAccessor;
  }, [data]);
};
