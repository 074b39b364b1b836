import { afterFirstScreen } from "@/lib/afterFirstScreen";
import { settings } from "@/lib/settings";
import { type GuidanceClient, loadPendo } from "./pendo";

export const PENDO_TRACK_EVENT = {
  CASH_CONTRACT_SAVE: "CASH_CONTRACT_SAVE",
  MARKETING_CROP_SAVE: "MARKETING_CROP_SAVE",
  MOBILE_FORCED_APP_UPDATE_PRESENTATION: "MOBILE_FORCED_APP_UPDATE_PRESENTATION",
  MOBILE_FORCED_APP_UPDATE_RESOLUTION: "MOBILE_FORCED_APP_UPDATE_RESOLUTION",
} as const;

export type GuidanceEvent = keyof typeof PENDO_TRACK_EVENT;

const findClient = (): Promise<GuidanceClient> =>
  new Promise((resolve) => {
    const key = settings.pendoKey;
    if (!key) return;
    void afterFirstScreen().then(() => loadPendo(key));
    const timer = setInterval(() => {
      if (!window.pendo) return;
      clearInterval(timer);
      resolve(window.pendo);
    }, 1000);
  });

let client: Promise<GuidanceClient> | undefined;

/** Settles once the guidance tool is on the page; without its key it never does. */
export const isPendoReady = (): Promise<GuidanceClient> => {
  client ??= findClient();
  return client;
};

/** Tells the guidance tool what happened; what comes before the tool is ready is sent then. */
export const pendoTrack = (
  eventName: GuidanceEvent,
  eventProperties: Record<string, unknown> = {},
): void => {
  void isPendoReady().then((pendo) => pendo.track(eventName, eventProperties));
};
