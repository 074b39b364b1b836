import { ApolloLink } from "@apollo/client";
import { OperationTypeNode } from "graphql";
import { tap } from "rxjs";
import { tellOfFailure } from "./failureNotices";

const message = "There was no answer to your request. Please check your connection and try again.";

/** A request that is never answered fails with the browser's own error. */
export const isUnanswered = (error: unknown) => error instanceof TypeError;

/**
 * Tells the user of a change that the server didn't answer: it may be lost, and a browser with a weak
 * signal still calls itself online. A screen that misses the answer to a question says so itself.
 */
export const unansweredLink = new ApolloLink((operation, forward) => {
  if (operation.operationType !== OperationTypeNode.MUTATION) return forward(operation);
  const warn = (error: unknown) => {
    if (isUnanswered(error)) tellOfFailure(operation, message);
  };
  return forward(operation).pipe(tap({ error: warn }));
});
