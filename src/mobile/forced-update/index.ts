export { getMobileForcedAppUpdateState } from "./getMobileForcedAppUpdateState";
export { MobileForcedAppUpdateContextProvider } from "./MobileForcedAppUpdateContextProvider";
export { showAppDeprecated } from "./showAppDeprecated";
export { useMobileForcedAppUpdate } from "./useMobileForcedAppUpdate";
