export { type AnalyticsClient, isReady, page, track } from "./analytics";
export { type AnalyticsEvent, eventFactory } from "./eventFactory";
export * from "./events";
export { isPendoReady, PENDO_TRACK_EVENT, pendoTrack } from "./guidance";
export {
  trackCashContractSave,
  trackMarketingCropSave,
  trackMobileForcedAppUpdatePresentation,
  trackMobileForcedAppUpdateResolution,
} from "./trackEvents";
