export type ReleaseFlags = Readonly<Record<string, unknown>>;

/** The person whom the flag service decides for. */
export interface FlagUser {
  kind: "user";
  key: string;
  name?: string;
  avatar?: string;
  email?: string;
}

/** Where release flags come from: the flag service, or a local record of them. */
export interface FlagClient {
  /** Settles once the values are known; fails with a `FlagStartError`. */
  started: Promise<void>;
  /** The current values by the service's own keys. The same record until a value changes. */
  getFlags(): ReleaseFlags;
  /** Tells of changed values; returns the function that ends it. */
  onChange(listener: () => void): () => void;
}
