import { createContext } from "react";
import type { MobileForcedAppUpdateState } from "./getMobileForcedAppUpdateState";

export interface MobileForcedAppUpdate {
  isLoading: boolean;
  /** Absent in a browser, without a release flag, or when the app's version is unknown. */
  state?: MobileForcedAppUpdateState;
}

export const MobileForcedAppUpdateContext = createContext<MobileForcedAppUpdate | null>(null);
