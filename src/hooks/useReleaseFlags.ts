import { useContext, useSyncExternalStore } from "react";
import { FlagClientContext, type ReleaseFlags } from "@/lib/flags";

const noFlags: ReleaseFlags = {};
const neverChanges = () => () => {};
const getNoFlags = () => noFlags;

/** All release flags of the signed-in user, by the flag service's own keys. */
export const useReleaseFlags = (): ReleaseFlags => {
  const client = useContext(FlagClientContext);
  return useSyncExternalStore(client?.onChange ?? neverChanges, client?.getFlags ?? getNoFlags);
};
