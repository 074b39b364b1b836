import { ApolloLink } from "@apollo/client";
import { canonicalStringify, print } from "@apollo/client/utilities";
import { OperationTypeNode } from "graphql";
import {
  dematerialize,
  finalize,
  materialize,
  type Observable,
  Subject,
  shareReplay,
  startWith,
  switchMap,
  tap,
} from "rxjs";
import { mayPass } from "../rereadFailed";

type Answer = Observable<ApolloLink.Result>;

/**
 * One request answers everybody who asks the same at the same time. What was under way during a change
 * may tell of the time before it, and would undo the change on the screens: then it is sent anew, for
 * all who wait. The client's own `queryDeduplication` doesn't know of changes and has to be off.
 */
export const createSharingLink = () => {
  const underWay = new Map<string, Answer>();
  const changes = new Subject<void>();
  const tellChange = () => changes.next();
  /** What was refused has changed nothing; what was not answered may have. */
  const tellFailure = (error: unknown) => mayPass(error) && tellChange();

  const open = (key: string, send: () => Answer): Answer => {
    const answer = changes.pipe(
      startWith(undefined),
      // As notifications, so that the answer's end is the end of all.
      switchMap(() => send().pipe(materialize())),
      dematerialize(),
      finalize(() => underWay.delete(key)),
      shareReplay({ bufferSize: 1, refCount: true }),
    );
    underWay.set(key, answer);
    return answer;
  };

  return new ApolloLink((operation, forward) => {
    const { isAskedAnew, isPersonal } = operation.getContext();
    if (operation.operationType === OperationTypeNode.MUTATION) {
      // Each move of a map is remembered: its fields would never come on a bad line.
      if (isPersonal) return forward(operation);
      return forward(operation).pipe(tap({ next: tellChange, error: tellFailure }));
    }
    // What is under way may tell of the time before somebody else's change, or never be answered.
    if (isAskedAnew) return forward(operation);
    const key = print(operation.query) + canonicalStringify(operation.variables);
    return underWay.get(key) ?? open(key, () => forward(operation));
  });
};
