import type { ApolloLink } from "@apollo/client";
import { OperationTypeNode } from "graphql";
import { notify } from "@/lib/channel";
import { fragmentRouter } from "@/lib/fragment-router";

/**
 * The notices of failed requests, until the same request succeeds. Two parts of a page may have asked the
 * same: then one notice is shown, and one waits.
 */
const standing = new Map<string, (() => void)[]>();

/** How many parts of the page say in their own place that they could not be read. */
let toldInPlace = 0;
const questionNotices = new Set<() => void>();

/**
 * A part of the page says what it could not read, and offers "Try again". A notice says no more than that,
 * and on a phone it covers the button. Returns the function that ends this.
 */
export const tellInPlace = (): (() => void) => {
  toldInPlace++;
  for (const takeBack of questionNotices) takeBack();
  questionNotices.clear();
  return () => {
    toldInPlace--;
  };
};

/** A second try that sends something else says by its `topic` that it is one. */
const nameTry = (operation: ApolloLink.Operation) =>
  operation.getContext().topic ?? JSON.stringify([operation.operationName, operation.variables]);

/**
 * Tells of a failure. What a page could not read concerns nobody who has left it; a change that failed
 * does. A form that says it in its own place answers `isTold`, as long as it is open.
 */
export const tellOfFailure = (
  operation: ApolloLink.Operation,
  message: string,
  error: unknown,
): void => {
  const { isMarked, isPressed, isTold } = operation.getContext();
  const isQuestion = operation.operationType === OperationTypeNode.QUERY;
  if (isTold?.() || isMarked?.(error) || (isQuestion && !isPressed && toldInPlace)) return;
  const takeBack = notify(message);
  const name = nameTry(operation);
  standing.set(name, [...(standing.get(name) ?? []).slice(-1), takeBack]);
  if (!isQuestion) return;
  fragmentRouter.onLeave(takeBack);
  if (!isPressed) questionNotices.add(takeBack);
};

/**
 * Knows the notices of former tries as a request begins. The function returned takes them back. What has
 * failed beside it stays told: one form may send two changes at a time.
 */
export const followFormerTries = (operation: ApolloLink.Operation): (() => void) => {
  const name = standing.size ? nameTry(operation) : "";
  const former = standing.get(name) ?? [];
  return () => {
    for (const takeBack of former) takeBack();
    const others = standing.get(name)?.filter((takeBack) => !former.includes(takeBack));
    if (others?.length) standing.set(name, others);
    else standing.delete(name);
  };
};
