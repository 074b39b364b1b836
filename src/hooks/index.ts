export { useConnectivityChange } from "./useConnectivityChange";
export { useReleaseFeature } from "./useReleaseFeature";
export { useViewType, type ViewType } from "./useViewType";
export { useWindow } from "./useWindow";
export { withViewType } from "./withViewType";
