/*
 * Feeds the release flag into an asynchronous version check and hands the outcome to the
 * components below through context.
 */
import { type ReactNode, useMemo } from "react";
import { useAsync } from "@/hooks/useAsync";
import { useReleaseFeature } from "@/hooks/useReleaseFeature";
import { getMobileForcedAppUpdateState } from "./getMobileForcedAppUpdateState";
import { MobileForcedAppUpdateContext } from "./MobileForcedAppUpdateContext";

/** Works out whether the phone app is outdated, again whenever the release flag changes. */
export const MobileForcedAppUpdateContextProvider = ({ children }: { children: ReactNode }) => {
  const config = useReleaseFeature("mobile-forced-app-update-config");
  const { loading, value } = useAsync(() => getMobileForcedAppUpdateState(config), [config]);
  // The object stays the same until loading or value changes; a new one at each render would make
  // the context's readers render again for nothing.
  const update = useMemo(() => ({ isLoading: loading, state: value }), [loading, value]);
  return <MobileForcedAppUpdateContext value={update}>{children}</MobileForcedAppUpdateContext>;
};
