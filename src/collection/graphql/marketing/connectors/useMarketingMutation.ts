import type { OperationVariables, TypedDocumentNode } from "@apollo/client";
import { useMutation } from "@apollo/client/react";
import { marketingClient } from "@/collection/graphql/clients";

/** Sends a change; after it screens that show one of these queries ask for it again. */
export const useMarketingMutation = <Data, Variables extends OperationVariables>(
  mutation: TypedDocumentNode<Data, Variables>,
  refetchQueries: useMutation.Options<Data, Variables>["refetchQueries"],
) => {
  const [send] = useMutation(mutation, { client: marketingClient, refetchQueries });
  return (variables: Variables) => send({ variables });
};
