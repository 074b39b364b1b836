import type { DefaultContext, OperationVariables, TypedDocumentNode } from "@apollo/client";
import { marketingClient } from "./clients";

/** Whoever asks knows what to say when the record has gone. */
const ofAsker = { isAskedAnew: true, mayBeGone: true };

/**
 * Asks the server for a record as it is now, past the cache, and shows it on all screens. One that has
 * gone stays there until it is read anew: a form may be open on it, with all that was typed.
 */
export const readCurrent = async <Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  variables: Variables,
  context?: DefaultContext,
): Promise<Data> => {
  const { data } = await marketingClient.query<Data, OperationVariables>({
    context: { ...ofAsker, ...context },
    fetchPolicy: "no-cache",
    query,
    variables,
  });
  if (!data) throw new Error("The server answered without data");
  if (Object.values(data).includes(null)) return data;
  marketingClient.writeQuery<Data, OperationVariables>({ data, query, variables });
  // The cache adds what it computes.
  return marketingClient.readQuery<Data, OperationVariables>({ query, variables }) ?? data;
};
