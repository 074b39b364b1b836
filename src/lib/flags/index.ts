export { FlagClientContext } from "./FlagClientContext";
export { setLocalFlags } from "./localFlags";
export { openFlagClient } from "./openFlagClient";
export type { FlagClient, FlagUser, ReleaseFlags } from "./types";
