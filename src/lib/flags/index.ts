export { FlagClientContext } from "./FlagClientContext";
export type { FlagClient, FlagUser, ReleaseFlags } from "./types";
