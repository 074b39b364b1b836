/** A request that got no usable answer: status 0 when none came at all. */
export class FailedRequestError extends Error {
  override name = "FailedRequestError";
  readonly status: number;
  readonly statusText: string;
  readonly responseText: string;

  constructor(status: number, statusText: string, responseText: string, cause?: unknown) {
    super(`${status} ${statusText}`.trim(), { cause });
    this.status = status;
    this.statusText = statusText;
    this.responseText = responseText;
  }

  /** The server may have done what it was asked for: its answer was lost on the way. */
  get isUnanswered(): boolean {
    return this.status < 400 || this.status > 501;
  }
}
