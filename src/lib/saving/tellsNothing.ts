import { isUnanswered, statusOf } from "@/lib/ajax";

/**
 * Whether nobody knows yet what became of a change whose answer was lost. A server that breaks down, or
 * doesn't know who asks, has not looked.
 */
export const tellsNothing = (failure: unknown): boolean => {
  const status = statusOf(failure) ?? 200;
  return isUnanswered(failure) || status >= 500 || status === 401 || status === 403;
};
