import type { DefaultContext, OperationVariables, TypedDocumentNode } from "@apollo/client";
import type { Change } from "@/lib/saving";
import { marketingClient } from "./clients";
import { describeChange } from "./describeChange";
import { listShown } from "./listShown";

/**
 * Makes the function that sends a change. After it, every screen that shows one of the named queries
 * asks for it again. A form hands its `change` on, so that its tries are known for one.
 */
export const prepareMutation =
  <Data, Variables extends OperationVariables>(
    mutation: TypedDocumentNode<Data, Variables>,
    refetchQueries: string[] = [],
    context?: DefaultContext,
  ) =>
  (variables: Variables, change?: Change) =>
    marketingClient.mutate<Data, Variables>({
      context: { ...context, ...describeChange(change) },
      mutation,
      refetchQueries: () => listShown(refetchQueries),
      variables,
    });
