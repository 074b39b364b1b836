import { ApolloLink } from "@apollo/client";
import { CombinedGraphQLErrors, ServerError } from "@apollo/client/errors";
import { OperationTypeNode } from "graphql";
import { isEmpty, isEqual, isPlainObject } from "lodash-es";
import { tap } from "rxjs";
import { explainFailure, isUnanswered, readFieldFaults, statusOf, tellOfRefusal } from "@/lib/ajax";
import { getRefusal } from "../getRefusal";
import { isSessionLost } from "../isSessionLost";
import { isRereading, mayPass } from "../rereadFailed";
import { followFormerTries, tellOfFailure } from "./failureNotices";

const ON_THE_CASE = "We've been notified of the problem and will fix it soon!";
const INTERNAL_SERVER_ERROR_MSG = `There was an internal server error. ${ON_THE_CASE}`;
/** After a change that was stored, any word of an error would seem to deny it. */
const CATCHING_UP = "The latest could not be read yet. This page will catch up by itself.";
const GENERIC_ERROR_MESSAGE = `There was a problem processing your request. ${ON_THE_CASE}`;

const WRONG_VALUE = "This can't be saved yet: one of its values is not right.";

/** A page of the web server, in place of the farm's own answer, tells nothing of rights and records. */
const isStray = (error: unknown) => ServerError.is(error) && !isPlainObject(getRefusal(error));

/** The screen has former records to show, and asks again by and by. */
const isStillShown = ({ client, getContext, operationName, variables }: ApolloLink.Operation) => {
  const { isAskedAnew, isPressed } = getContext();
  if (isAskedAnew || isPressed) return false;
  return [...client.getObservableQueries()].some(
    (question) =>
      question.queryName === operationName &&
      isEqual(question.variables, variables) &&
      question.getCurrentResult().data,
  );
};

/** Where no reason is known, in the screen's own words, if its request came with a `failureMessage`. */
const describeFailure = (operation: ApolloLink.Operation, error: unknown) => {
  if (mayPass(error) && isStillShown(operation)) return CATCHING_UP;
  const { failureMessage, response } = operation.getContext();
  const reason = isStray(error) ? undefined : explainFailure(error);
  // Nobody knows whether such a change was made, and the words of a screen would deny it.
  if (isUnanswered(error)) return reason;
  // It was given up, or never sent.
  if (!response) return undefined;
  if (reason ?? failureMessage) return reason ?? failureMessage;
  if (!isEmpty(readFieldFaults(error))) return WRONG_VALUE;
  return response.status === 500 ? INTERNAL_SERVER_ERROR_MSG : GENERIC_ERROR_MESSAGE;
};

/**
 * A screen that misses the answer to its question says so itself, and the question may be asked again by
 * and by. One that a press of a button asks has no screen: it is `isPressed`.
 */
const isToldInPlace = (operation: ApolloLink.Operation, error: unknown) => {
  const { isPressed, response } = operation.getContext();
  if (operation.operationType !== OperationTypeNode.QUERY || isPressed) return false;
  return isUnanswered(error) || response?.ok || isRereading(operation.client);
};

/** The answer is that there is no such record. */
const isMissing = ({ variables }: ApolloLink.Operation, { data }: ApolloLink.Result) =>
  variables.id != null && Object.values(data ?? {}).includes(null);

const isRefused = (error: unknown) => ServerError.is(error) && error.statusCode === 403;

/**
 * Tells the user of every response with a failed status and of every change that was not made or got no
 * answer, once. Most screens add no message of their own. A browser with a weak signal still calls itself
 * online.
 */
export const trackingCallback = new ApolloLink((operation, forward) => {
  const takeFormerNoticesBack = followFormerTries(operation);

  const fail = async (error: unknown) => {
    if (isRefused(error) && (await isSessionLost())) return;
    const { mayBeGone } = operation.getContext();
    const status = statusOf(error) ?? 0;
    // `deleteRecords` takes 404 for done. A form knows what to do when its last try was not made, or when
    // somebody was quicker.
    if ((mayBeGone && status === 404) || [409, 412].includes(status)) {
      return takeFormerNoticesBack();
    }
    if (isToldInPlace(operation, error)) return;
    const message = describeFailure(operation, error);
    if (!message) return;
    // What the last try met may be true no more.
    takeFormerNoticesBack();
    tellOfFailure(operation, message, error);
  };
  const judge = (result: ApolloLink.Result) => {
    if (isMissing(operation, result)) tellOfRefusal({ status: 404 });
    if (result.errors?.length) fail(new CombinedGraphQLErrors(result, result.errors));
    else takeFormerNoticesBack();
  };
  return forward(operation).pipe(tap({ next: judge, error: fail }));
});
