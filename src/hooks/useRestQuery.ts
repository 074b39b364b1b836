import type { DocumentNode, OperationVariables, TypedDocumentNode } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { restClient } from "@/collection/graphql/clients/restClient";
import type { OptionalWithoutVariables } from "./OptionalWithoutVariables";

/**
 * `useQuery` on the client for REST resources alone, which works before anybody is signed in and tells
 * of no failure. Screens do better with the main client: it serves REST resources too.
 */
export function useRestQuery<Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  ...options: OptionalWithoutVariables<Variables, useQuery.Options<Data, Variables>>
): useQuery.Result<Data, Variables, "complete" | "streaming" | "empty">;
export function useRestQuery(query: DocumentNode, options: useQuery.Options = {}) {
  return useQuery(query, { ...options, client: restClient });
}
