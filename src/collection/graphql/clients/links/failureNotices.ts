import type { ApolloLink } from "@apollo/client";
import { notify } from "@/lib/channel";

/** The notices of failed requests, until the same request succeeds. */
const standing = new Map<string, () => void>();

const nameTry = ({ operationName, variables }: ApolloLink.Operation) =>
  JSON.stringify([operationName, variables]);

/** Tells of a failure, in the screen's own words if its request came with a `failureMessage`. */
export const tellOfFailure = (operation: ApolloLink.Operation, message: string): void => {
  standing.set(nameTry(operation), notify(operation.getContext().failureMessage ?? message));
};

/** Takes the notice of a former try back. */
export const settleFailure = (operation: ApolloLink.Operation): void => {
  if (!standing.size) return;
  const name = nameTry(operation);
  standing.get(name)?.();
  standing.delete(name);
};
