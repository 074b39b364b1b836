import { FailedRequestError } from "./FailedRequestError";

/** No answer came, so nobody knows whether the request was carried out. The browser's own error says so. */
export const isUnanswered = (error: unknown): boolean =>
  error instanceof FailedRequestError ? error.isUnanswered : error instanceof TypeError;
