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
}
