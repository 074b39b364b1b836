/*
 * Reads the shared result of the version check from context.
 */
import { useContext } from "react";
import {
  type MobileForcedAppUpdate,
  MobileForcedAppUpdateContext,
} from "./MobileForcedAppUpdateContext";

/** Whether the installed phone app is outdated. */
export const useMobileForcedAppUpdate = (): MobileForcedAppUpdate => {
  const update = useContext(MobileForcedAppUpdateContext);
  // null is the context's default, so it means that no provider stands above.
  if (!update) throw new Error("Mobile forced app update context required");
  return update;
};
