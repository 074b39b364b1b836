interface SentryInfoOptions {
  cause?: unknown;
  [fact: string]: unknown;
}

/** An error that carries its own facts into the error report. */
export class SentryInfoError extends Error {
  override name = "SentryInfoError";
  readonly options: Record<string, unknown>;

  constructor(message: string, { cause, ...options }: SentryInfoOptions = {}) {
    super(message, { cause });
    this.options = options;
  }

  getContext() {
    return { extra: this.options };
  }
}
