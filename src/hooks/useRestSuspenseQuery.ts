import type { DocumentNode, OperationVariables, TypedDocumentNode } from "@apollo/client";
import { useSuspenseQuery } from "@apollo/client/react";
import { restClient } from "@/collection/graphql/clients/restClient";
import type { OptionalWithoutVariables } from "./OptionalWithoutVariables";

/**
 * `useSuspenseQuery` on the client for REST resources alone.
 * @deprecated The main client serves REST resources too, and tells of their failures.
 */
export function useRestSuspenseQuery<Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  ...options: OptionalWithoutVariables<Variables, useSuspenseQuery.Options<Variables>>
): useSuspenseQuery.Result<Data, Variables, "complete">;
export function useRestSuspenseQuery(query: DocumentNode, options: useSuspenseQuery.Options = {}) {
  return useSuspenseQuery(query, { ...options, client: restClient });
}
