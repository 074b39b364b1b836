/*
 * Sends mutations through the advisor client, or answers without data when the caller skips or the
 * farm lacks the feature.
 */
import type { OperationVariables, TypedDocumentNode } from "@apollo/client";
import { useMutation } from "@apollo/client/react";
import { advisorClient } from "@/collection/graphql/clients/advisorClient";
import { useEnterpriseFeature } from "./useEnterpriseFeature";

type Options<Data, Variables extends OperationVariables> = Omit<
  useMutation.Options<Data, Variables>,
  "variables"
> & { skip?: boolean };

/** Returns the way to change something at the partner programme. Farms that take no part send nothing. */
export const useAdvisorMutation = <Data, Variables extends OperationVariables>(
  mutation: TypedDocumentNode<Data, Variables>,
  { skip, ...options }: Options<Data, Variables> = {},
) => {
  // Undefined until the farm has loaded; a call made by then sends nothing either.
  const isMember = useEnterpriseFeature("zenthra_plus");
  // The client stands after the spread, so no option can replace it.
  const [send] = useMutation(mutation, { ...options, client: advisorClient });
  return async (...call: Parameters<typeof send>) =>
    skip || !isMember ? { data: undefined } : send(...call);
};
