import { useContext, useSyncExternalStore } from "react";
import { FlagClientContext, type ReleaseFlags } from "@/lib/flags";

const noFlags: ReleaseFlags = {};
const neverChanges = () => () => {};
const getNoFlags = () => noFlags;

/**
 * The value of a release flag by the flag service's own key, or undefined where there is none.
 * It comes from outside: test it, or cast it through a schema, before relying on its shape.
 */
export const useReleaseFeature = (featureId: string): unknown => {
  const client = useContext(FlagClientContext);
  const flags = useSyncExternalStore(
    client?.onChange ?? neverChanges,
    client?.getFlags ?? getNoFlags,
  );
  return Object.hasOwn(flags, featureId) ? flags[featureId] : undefined;
};
