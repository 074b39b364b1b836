import type { OperationVariables, TypedDocumentNode } from "@apollo/client";
import { useMutation } from "@apollo/client/react";
import { marketingClient } from "@/collection/graphql/clients";

/** Sends a change of a kind of work; every screen that shows the kinds asks for them again. */
export const useActivityTypeMutation = <Data, Variables extends OperationVariables>(
  mutation: TypedDocumentNode<Data, Variables>,
) => {
  const [send] = useMutation(mutation, {
    client: marketingClient,
    refetchQueries: ["getActivityTypes"],
  });
  return (variables: Variables) => send({ variables });
};
