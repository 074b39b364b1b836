import type { ApolloLink } from "@apollo/client";
import { notify } from "@/lib/channel";

/** The notices of failed requests, until the same request succeeds. */
const standing = new Map<string, () => void>();

/** A second try that sends something else says by its `topic` that it is one. */
const nameTry = (operation: ApolloLink.Operation) =>
  operation.getContext().topic ?? JSON.stringify([operation.operationName, operation.variables]);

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
