import type { DocumentNode, OperationVariables, TypedDocumentNode } from "@apollo/client";
import { useSuspenseQuery } from "@apollo/client/react";
import { restClient } from "@/collection/graphql/clients/restClient";
import type { OptionalWithoutVariables } from "./OptionalWithoutVariables";

/**
 * `useSuspenseQuery` on the client for REST resources alone, which works before anybody is signed in and tells
 * of no failure. Screens do better with the main client: it serves REST resources too.
 */
export function useRestSuspenseQuery<Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  ...options: OptionalWithoutVariables<Variables, useSuspenseQuery.Options<Variables>>
): useSuspenseQuery.Result<Data, Variables, "complete">;
export function useRestSuspenseQuery(query: DocumentNode, options: useSuspenseQuery.Options = {}) {
  return useSuspenseQuery(query, { ...options, client: restClient });
}
