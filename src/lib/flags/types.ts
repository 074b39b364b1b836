/** Values by the flag service's own keys. */
export type ReleaseFlags = Readonly<Record<string, unknown>>;

/** The person whom the flag service decides for. */
export interface FlagUser {
  key: string;
  name?: string;
  email?: string;
  /** The address of a picture. */
  avatar?: string;
}

/** Disabled: the service didn't start, and the program goes on without flags. */
export type FlagStatus = "pending" | "ready" | "disabled";

/** Where release flags come from: the flag service, or a local record of them. */
export interface FlagClient {
  getStatus(): FlagStatus;
  /** The current values: the same record until one changes. */
  getFlags(): ReleaseFlags;
  /** Tells of a changed status or value; returns the function that ends it. */
  onChange(listener: () => void): () => void;
  /** The same person has another name, address or picture. The flags stay until others come. */
  describeUser(user: FlagUser | null): void;
  close(): void;
}

interface RunningSource {
  describeUser?(user: FlagUser | null): void;
  stop?(): void;
}

/** Starts a source of flags, which hands over its values now and later. */
export type FlagSource = (publish: (flags: ReleaseFlags) => void) => Promise<RunningSource>;
