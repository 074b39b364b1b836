/*
 * Gives guidance events typed arguments and passes them to `pendoTrack` under the property names
 * the tool receives.
 */
import { PENDO_TRACK_EVENT, pendoTrack } from "./guidance";

export const trackCashContractSave = (marketedCropModified: boolean, sourceCTA: string) =>
  pendoTrack(PENDO_TRACK_EVENT.CASH_CONTRACT_SAVE, {
    MARKETED_CROP_MODIFIED: marketedCropModified,
    SOURCE_CTA: sourceCTA,
  });

export const trackMarketingCropSave = () => pendoTrack(PENDO_TRACK_EVENT.MARKETING_CROP_SAVE);

export const trackMobileForcedAppUpdatePresentation = (appState: string) =>
  pendoTrack(PENDO_TRACK_EVENT.MOBILE_FORCED_APP_UPDATE_PRESENTATION, { APP_STATE: appState });

/**
 * The type admits two results only, while the app state above may be any text.
 */
export const trackMobileForcedAppUpdateResolution = (result: "STORE" | "DISMISS") =>
  pendoTrack(PENDO_TRACK_EVENT.MOBILE_FORCED_APP_UPDATE_RESOLUTION, { RESULT: result });
