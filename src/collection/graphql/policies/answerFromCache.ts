import type { FieldReadFunction, Reference } from "@apollo/client";

/**
 * Reads a root field as the cached record whose id is the field's argument, so that a detail page
 * finds what a list has already fetched. What the cache lacks is asked of the server.
 */
export const answerFromCache =
  (typename: string, argument = "id"): FieldReadFunction<Reference | null> =>
  (existing, { args, canRead, toReference }) => {
    const reference = toReference({ __typename: typename, id: args?.[argument] });
    const isKnownMissing = existing === null && !canRead(reference);
    return isKnownMissing ? null : reference;
  };
