import type { DocumentNode, OperationVariables, TypedDocumentNode } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { restClient } from "@/collection/graphql/clients/restClient";

/**
 * `useQuery` on the client for REST resources alone.
 * @deprecated The main client serves REST resources too, and tells of their failures.
 */
export function useRestQuery<Data>(query: TypedDocumentNode<Data>): useQuery.Result<Data>;
export function useRestQuery<Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  options: useQuery.Options<Data, Variables>,
): useQuery.Result<Data, Variables>;
export function useRestQuery(query: DocumentNode, options: useQuery.Options = {}) {
  return useQuery(query, { ...options, client: restClient });
}
