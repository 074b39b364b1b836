import type { DefaultContext, OperationVariables, TypedDocumentNode } from "@apollo/client";
import { marketingClient } from "./clients";

/**
 * Makes the function that sends a change. After it, every screen that shows one of the named queries
 * asks for it again.
 */
export const prepareMutation =
  <Data, Variables extends OperationVariables>(
    mutation: TypedDocumentNode<Data, Variables>,
    refetchQueries: string[] = [],
    context?: DefaultContext,
  ) =>
  (variables: Variables) =>
    marketingClient.mutate<Data, Variables>({ context, mutation, refetchQueries, variables });
