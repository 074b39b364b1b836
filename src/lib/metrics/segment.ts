import { AnalyticsBrowser } from "@segment/analytics-next";
import { maskSecrets } from "@/lib/secrets";
import type { AnalyticsClient } from "./analytics";

/** Starts the analytics service's own client and hands it over once it is ready. */
export const openSegment = async (writeKey: string): Promise<AnalyticsClient> => {
  const client = AnalyticsBrowser.load({ writeKey });
  // The client adds the page's address to every event by itself.
  client.addSourceMiddleware(({ payload, next }) => {
    payload.obj.context = maskSecrets(payload.obj.context);
    payload.obj.properties = maskSecrets(payload.obj.properties);
    next(payload);
  });
  const [analytics] = await client;
  await analytics.ready();
  analytics.debug(false);
  return {
    identify: (userId, traits, options) => analytics.identify(String(userId), traits, options),
    group: (groupId, traits) => analytics.group(String(groupId), traits),
    page: (name, properties) => analytics.page(name, properties),
    track: (event, properties) => analytics.track(event, properties),
  };
};
