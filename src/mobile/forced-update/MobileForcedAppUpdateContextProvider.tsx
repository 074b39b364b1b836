import { type ReactNode, useEffect, useState } from "react";
import { useReleaseFeature } from "@/hooks/useReleaseFeature";
import { getMobileForcedAppUpdateState } from "./getMobileForcedAppUpdateState";
import {
  type MobileForcedAppUpdate,
  MobileForcedAppUpdateContext,
} from "./MobileForcedAppUpdateContext";

/** Works out whether the phone app is outdated, again whenever the release flag changes. */
export const MobileForcedAppUpdateContextProvider = ({ children }: { children: ReactNode }) => {
  const config = useReleaseFeature("mobile-forced-app-update-config");
  const [update, setUpdate] = useState<MobileForcedAppUpdate>({ isLoading: true });

  useEffect(() => {
    let isLatest = true;
    const keep = (next: MobileForcedAppUpdate) => {
      if (isLatest) setUpdate((known) => ({ ...known, ...next }));
    };
    keep({ isLoading: true });
    getMobileForcedAppUpdateState(config).then(
      (state) => keep({ isLoading: false, state }),
      // An app whose version can't be read counts as it did before.
      () => keep({ isLoading: false }),
    );
    return () => {
      isLatest = false;
    };
  }, [config]);

  return <MobileForcedAppUpdateContext value={update}>{children}</MobileForcedAppUpdateContext>;
};
