import { ApolloLink } from "@apollo/client";
import { ServerError } from "@apollo/client/errors";
import { OperationTypeNode } from "graphql";
import { tap } from "rxjs";
import { isSessionLost } from "../isSessionLost";
import { isRereading } from "../rereadFailed";
import { DeclinedMutationError } from "./declinedMutationLink";
import { settleFailure, tellOfFailure } from "./failureNotices";

const ON_THE_CASE = "We've been notified of the problem and will fix it soon!";
const INTERNAL_SERVER_ERROR_MSG = `There was an internal server error. ${ON_THE_CASE}`;
const GENERIC_ERROR_MESSAGE = `There was a problem processing your request. ${ON_THE_CASE}`;

/** In the screen's own words, if its request came with a `failureMessage`. */
const warnOfFailure = (operation: ApolloLink.Operation, error?: unknown) => {
  const { failureMessage, isPressed, response } = operation.getContext();
  // A REST resource shows its response only when it has failed.
  if (!response) return error ? undefined : settleFailure(operation);
  if (response.ok && !(error instanceof DeclinedMutationError)) return settleFailure(operation);
  const isQuestion = operation.operationType === OperationTypeNode.QUERY;
  if (isQuestion && !isPressed && isRereading(operation.client)) return;
  const message = response.status === 500 ? INTERNAL_SERVER_ERROR_MSG : GENERIC_ERROR_MESSAGE;
  tellOfFailure(operation, failureMessage ?? message);
};

const isRefused = (error: unknown) => ServerError.is(error) && error.statusCode === 403;

/**
 * Tells the user of every response with a failed status and of every declined change, once. Most
 * screens add no message of their own. `unansweredLink` tells of changes to which no response came.
 */
export const trackingCallback = new ApolloLink((operation, forward) => {
  const track = async (error?: unknown) => {
    if (isRefused(error) && (await isSessionLost())) return;
    const { mayBeGone, response } = operation.getContext();
    // `deleteRecords` takes 404 for done. A form knows what to do when its last try was not made, or when
    // somebody was quicker.
    if ((mayBeGone && response?.status === 404) || [409, 412].includes(response?.status)) {
      return settleFailure(operation);
    }
    warnOfFailure(operation, error);
  };
  return forward(operation).pipe(tap({ next: () => track(), error: track }));
});
