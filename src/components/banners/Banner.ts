/** A notice over every screen. Two of them come from release flags, as operators wrote them. */
export interface Banner {
  id: string;
  /** Markdown. */
  message: string;
  /** The lowest goes first. */
  priority?: number;
  /** Gives the banner a close cross, and names the mark that remembers its use. */
  dismissKey?: string;
  backgroundColor?: string;
  /** Moments that the message refers to by name. */
  config?: Record<string, unknown>;
  bannerRouteId?: string;
}

/** A flag's value comes from outside and may be anything. */
export const isBanner = (value: unknown): value is Banner =>
  typeof value === "object" &&
  value !== null &&
  "id" in value &&
  Boolean(value.id) &&
  "message" in value &&
  typeof value.message === "string";
