import type { DocumentNode, OperationVariables, TypedDocumentNode } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { restClient } from "@/collection/graphql/clients/restClient";
import type { OptionalWithoutVariables } from "./OptionalWithoutVariables";

/**
 * `useQuery` on the client for REST resources alone.
 * @deprecated The main client serves REST resources too, and tells of their failures.
 */
export function useRestQuery<Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  ...options: OptionalWithoutVariables<Variables, useQuery.Options<Data, Variables>>
): useQuery.Result<Data, Variables, "complete" | "streaming" | "empty">;
export function useRestQuery(query: DocumentNode, options: useQuery.Options = {}) {
  return useQuery(query, { ...options, client: restClient });
}
