import type { OperationVariables, TypedDocumentNode } from "@apollo/client";
import { uniqBy } from "lodash-es";
import { marketingClient } from "./clients";
import { fieldsOf, fieldsShownBy } from "./clients/rereadScreens";

/** The record stands first, and once: its answer may have been lost before. */
export const withRecord = <Listed extends { id: number }>(
  list: readonly Listed[],
  record: Listed,
): Listed[] => uniqBy([record, ...list], "id");

/**
 * Who doesn't find what was just stored would store it again. So a new record joins the lists that the
 * screens show as soon as it is answered, whether they can be read anew or not. Where none is shown, the
 * former list is forgotten, and the next screen shows the new one, or says that it can't.
 */
export const showInLists = <Stored, Data, Variables extends OperationVariables>(
  stored: Stored | null | undefined,
  query: TypedDocumentNode<Data, Variables>,
  add: (listed: Data, stored: Stored, variables: Variables) => Data,
): Stored | undefined => {
  if (!stored) return undefined;
  const { cache } = marketingClient;
  for (const question of marketingClient.getObservableQueries()) {
    if (question.options.query !== query) continue;
    const variables = question.variables as Variables;
    // As it was sent: without what this user may not read.
    cache.updateQuery<Data, OperationVariables>(
      { query: question.query, variables },
      (listed) => listed && add(listed, stored, variables),
    );
  }
  const shown = new Set(fieldsShownBy(marketingClient));
  for (const fieldName of fieldsOf(query)) {
    if (!shown.has(fieldName)) cache.evict({ id: "ROOT_QUERY", fieldName });
  }
  return stored;
};
