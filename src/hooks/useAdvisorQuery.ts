import type { DocumentNode, OperationVariables, TypedDocumentNode } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { advisorClient } from "@/collection/graphql/clients/advisorClient";
import type { OptionalWithoutVariables } from "./OptionalWithoutVariables";
import { useEnterpriseFeature } from "./useEnterpriseFeature";

/** `useQuery` on the partner programme's client. Farms that take no part ask nothing. */
export function useAdvisorQuery<Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  ...options: OptionalWithoutVariables<Variables, useQuery.Options<Data, Variables>>
): useQuery.Result<Data, Variables, "complete" | "streaming" | "empty">;
export function useAdvisorQuery(query: DocumentNode, options: useQuery.Options = {}) {
  const isMember = useEnterpriseFeature("zenthra_plus");
  const skip = options.skip || !isMember;
  const result = useQuery(query, { ...options, client: advisorClient, skip });
  // Apollo keeps the former answer of a query that is skipped.
  return skip ? { ...result, data: undefined, dataState: "empty" } : result;
}
