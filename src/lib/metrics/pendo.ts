import { maskText } from "@/lib/secrets";

type Facts = Record<string, unknown>;

/** What the program uses of the guidance tool. */
export interface GuidanceClient {
  initialize(identity: { visitor: Facts; account: Facts }): void;
  track(event: string, properties: Facts): void;
}

declare global {
  interface Window {
    pendo?: GuidanceClient & { _q?: unknown[][] };
  }
}

/**
 * Puts the guidance tool on the page, unless it is there. Until its script has arrived, a queue in its place takes the
 * calls, which the tool then works off.
 */
export const loadPendo = (key: string): void => {
  if (window.pendo) return;
  const queue: unknown[][] = [];
  window.pendo = {
    _q: queue,
    // The tool reads the page's address by itself, one-time secrets included.
    initialize: (identity) => queue.unshift(["initialize", { ...identity, sanitizeUrl: maskText }]),
    track: (event, properties) => queue.push(["track", event, properties]),
  };
  const script = document.createElement("script");
  script.async = true;
  script.src = `https://cdn.pendo.io/agent/static/${encodeURIComponent(key)}/pendo.js`;
  document.head.append(script);
};
