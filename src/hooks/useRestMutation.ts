import type { OperationVariables, TypedDocumentNode } from "@apollo/client";
import { useMutation } from "@apollo/client/react";
import { restClient } from "@/collection/graphql/clients/restClient";

/**
 * `useMutation` on the client for REST resources alone, which works before anybody is signed in and tells
 * of no failure. Screens do better with the main client: it serves REST resources too.
 */
export const useRestMutation = <Data, Variables extends OperationVariables>(
  mutation: TypedDocumentNode<Data, Variables>,
  options: Omit<useMutation.Options<Data, Variables>, "variables"> = {},
) => useMutation(mutation, { ...options, client: restClient });
