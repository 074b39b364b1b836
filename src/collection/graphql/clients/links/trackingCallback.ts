import { ApolloLink } from "@apollo/client";
import { ServerError } from "@apollo/client/errors";
import { OperationTypeNode } from "graphql";
import { tap } from "rxjs";
import { EventChannel } from "@/lib/channel";
import { DeclinedMutationError } from "./declinedMutationLink";
import { isSessionLost } from "./isSessionLost";

const ON_THE_CASE = "We've been notified of the problem and will fix it soon!";
const INTERNAL_SERVER_ERROR_MSG = `There was an internal server error. ${ON_THE_CASE}`;
const GENERIC_ERROR_MESSAGE = `There was a problem processing your request. ${ON_THE_CASE}`;
const NO_ANSWER_MESSAGE =
  "There was no answer to your request. Please check your connection and try again.";

const isChange = ({ operationType }: ApolloLink.Operation) =>
  operationType === OperationTypeNode.MUTATION;

/** A request that is never answered fails with the browser's own error. */
const isUnanswered = (error: unknown) => error instanceof TypeError;

const getWarning = (operation: ApolloLink.Operation, error?: unknown): string | undefined => {
  const response: Response | undefined = operation.getContext().response;
  if (!response) return isChange(operation) && isUnanswered(error) ? NO_ANSWER_MESSAGE : undefined;
  if (response.ok && !(error instanceof DeclinedMutationError)) return undefined;
  return response.status === 500 ? INTERNAL_SERVER_ERROR_MSG : GENERIC_ERROR_MESSAGE;
};

const isRefused = (error: unknown) => ServerError.is(error) && error.statusCode === 403;

/**
 * Tells the user of every response with a failed status, and of every change that was declined or
 * not answered, once. Most screens add no message of their own. A screen that misses an answer to a
 * question says so itself.
 */
export const trackingCallback = new ApolloLink((operation, forward) => {
  const track = async (error?: unknown) => {
    if (isRefused(error) && (await isSessionLost())) return;
    const message = getWarning(operation, error);
    if (message) EventChannel.getChannel("toast").fire("warn", { message });
  };
  return forward(operation).pipe(tap({ next: () => track(), error: track }));
});
