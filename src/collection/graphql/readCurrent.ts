import type { OperationVariables, TypedDocumentNode } from "@apollo/client";
import { marketingClient } from "./clients";

/** Whoever asks knows what to say when the record has gone. */
const context = { mayBeGone: true };

/** Asks the server for a record as it is now, past the cache, and shows it on all screens. */
export const readCurrent = async <Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  variables: Variables,
): Promise<Data> => {
  const options = { context, fetchPolicy: "network-only", query, variables } as const;
  const { data } = await marketingClient.query<Data, OperationVariables>(options);
  if (!data) throw new Error("The server answered without data");
  return data;
};
