import { isUnanswered } from "./isUnanswered";
import { readFieldFaults } from "./readFieldFaults";
import { statusOf } from "./statusOf";

const UNANSWERED =
  "There was no answer to your request. Please check your connection and try again.";

const refusals = new Map([
  [403, "You do not have access to this. Contact your farm administrator to request access."],
  [404, "What you changed isn't there any more: somebody else has deleted it."],
]);

/** Of what the server refuses in a single field, this is nothing that the field's own rules know. */
const fieldFaults = new Map<unknown, string>([
  ["gone", "What this belongs to isn't there any more: somebody else has deleted it."],
  ["max-length", "This can't be saved: one of its texts is too long."],
]);

/**
 * Why something was not done, in words for the user that are the same on all screens. Nothing where it
 * isn't up to the user: then the server has failed, or the page has sent something wrong.
 */
export const explainFailure = (failure: unknown): string | undefined => {
  if (isUnanswered(failure)) return UNANSWERED;
  const known = Object.values(readFieldFaults(failure)).find((fault) => fieldFaults.has(fault));
  return fieldFaults.get(known) ?? refusals.get(statusOf(failure) ?? 0);
};
