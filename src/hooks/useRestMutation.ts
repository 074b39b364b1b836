import type { OperationVariables, TypedDocumentNode } from "@apollo/client";
import { useMutation } from "@apollo/client/react";
import { restClient } from "@/collection/graphql/clients/restClient";

/**
 * `useMutation` on the client for REST resources alone.
 * @deprecated The main client serves REST resources too, and tells of their failures.
 */
export const useRestMutation = <Data, Variables extends OperationVariables>(
  mutation: TypedDocumentNode<Data, Variables>,
  options: Omit<useMutation.Options<Data, Variables>, "variables"> = {},
) => useMutation(mutation, { ...options, client: restClient });
