import { afterFirstScreen } from "@/lib/afterFirstScreen";
import { settings } from "@/lib/settings";
import { publicRoute } from "./publicRoute";

type Facts = Record<string, unknown>;

/** What the program uses of the analytics service. */
export interface AnalyticsClient {
  identify(userId: number, traits: Facts, options: { context: Facts }): unknown;
  group(groupId: number, traits: Facts): unknown;
  page(name: string, properties: Facts): unknown;
  track(event: string, properties: Facts): unknown;
}

const never = new Promise<never>(() => {});

const openClient = async (): Promise<{ segment: AnalyticsClient }> => {
  if (!settings.segmentKey) return never;
  try {
    await afterFirstScreen();
    const { openSegment } = await import("./segment");
    return { segment: await openSegment(settings.segmentKey) };
  } catch (error) {
    console.warn("Analytics are not available:", error);
    return never;
  }
};

let client: Promise<{ segment: AnalyticsClient }> | undefined;

/** Settles once the analytics service is ready; without its key it never does. */
export const isReady = (): Promise<{ segment: AnalyticsClient }> => {
  client ??= openClient();
  return client;
};

/** Sends a page view of the screen with this name. */
export const page = (name: string): void => {
  const { width, height, availWidth, availHeight } = window.screen;
  const path = publicRoute(window.location.hash);
  const screenSize = { width, height, availWidth, availHeight };
  void isReady().then(({ segment }) => segment.page(name, { path, screenSize }));
};

/** Sends something that the user did. */
export const track = (event: string, properties: Facts): void => {
  void isReady().then(({ segment }) => segment.track(event, properties));
};
