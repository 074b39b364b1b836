import { isPlainObject } from "lodash-es";
import { fetchInTime } from "../ajax/fetchInTime";
import type { FlagSource, ReleaseFlags } from "./types";

let givenFlags: ReleaseFlags | undefined;
let publishFlags: ((flags: ReleaseFlags) => void) | undefined;

const readFile = async (): Promise<ReleaseFlags> => {
  try {
    const response = await fetchInTime("/release-flags.json", { cache: "no-cache" });
    const flags: unknown = await response.json();
    return isPlainObject(flags) ? Object(flags) : {};
  } catch (error) {
    console.warn("The release flags can't be read:", error);
    return {};
  }
};

/** Without the flag service, flags are what public/release-flags.json says. */
export const startLocalFlags: FlagSource = async (publish) => {
  publishFlags = publish;
  publish(givenFlags ?? (await readFile()));
  return {};
};

/** Puts other flags in place of the file's, at once, also on screens already drawn. For tests. */
export const setLocalFlags = (flags: ReleaseFlags): void => {
  givenFlags = flags;
  publishFlags?.(flags);
};
