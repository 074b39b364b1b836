/*
 * Starts Datadog's real-user monitoring with the settings of this build. `startDatadog` registers
 * two callbacks: `isTraced` decides which requests get tracing headers, and `maskEvent` rewrites
 * addresses and error messages in place before an event leaves the page.
 */
import { datadogRum, type RumEvent } from "@datadog/browser-rum";
import { maskText } from "@/lib/secrets";
import { settings } from "@/lib/settings";

const isTraced = (address: string): boolean => {
  // The page's address as base lets relative addresses be read too.
  const { protocol, hostname } = new URL(address, window.location.href);
  // The leading dots let `example.com` and `api.example.com` match the domain `example.com`, but
  // not `badexample.com`.
  return protocol === "https:" && `.${hostname}`.endsWith(`.${settings.tracedDomain}`);
};

/** The service records addresses as they are, one-time secrets included. */
const maskEvent = (event: RumEvent): boolean => {
  event.view.url = maskText(event.view.url);
  if (event.view.name) event.view.name = maskText(event.view.name);
  if (event.view.referrer) event.view.referrer = maskText(event.view.referrer);
  if (event.type === "resource") event.resource.url = maskText(event.resource.url);
  if (event.type === "error") {
    event.error.message = maskText(event.error.message);
    if (event.error.resource) event.error.resource.url = maskText(event.error.resource.url);
  }
  // False would make the library discard the event.
  return true;
};

export const startDatadog = (applicationId: string, clientToken: string): void => {
  datadogRum.init({
    applicationId,
    clientToken,
    site: settings.monitoringSite,
    service: "rozu-vov-ovo",
    env: settings.isProduction ? "production" : "development",
    version: settings.clientVersion,
    sessionSampleRate: 100,
    sessionReplaySampleRate: 0,
    startSessionReplayRecordingManually: true,
    trackUserInteractions: true,
    trackResources: true,
    trackLongTasks: true,
    defaultPrivacyLevel: "mask-user-input",
    allowedTracingUrls: [isTraced],
    beforeSend: maskEvent,
  });
};
