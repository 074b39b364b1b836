import type { DocumentNode, OperationVariables, TypedDocumentNode } from "@apollo/client";
import { useSuspenseQuery } from "@apollo/client/react";
import { restClient } from "@/collection/graphql/clients/restClient";

type Result<
  Data,
  Variables extends OperationVariables = OperationVariables,
> = useSuspenseQuery.Result<Data, Variables, "complete">;

/**
 * `useSuspenseQuery` on the client for REST resources alone.
 * @deprecated The main client serves REST resources too, and tells of their failures.
 */
export function useRestSuspenseQuery<Data>(query: TypedDocumentNode<Data>): Result<Data>;
export function useRestSuspenseQuery<Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  options: useSuspenseQuery.Options<Variables>,
): Result<Data, Variables>;
export function useRestSuspenseQuery(query: DocumentNode, options: useSuspenseQuery.Options = {}) {
  return useSuspenseQuery(query, { ...options, client: restClient });
}
