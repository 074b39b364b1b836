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

type Answer = Observable<ApolloLink.Result>;

interface Question {
  answer: Answer;
  /** How many changes had been made when it was sent. */
  changes: number;
  sendAgain: Subject<void>;
}

/**
 * One request answers everybody who asks the same at the same time. Whoever asks after a change must
 * not be told of the time before it: then the request under way is sent anew, for all who wait. The
 * client's own `queryDeduplication` doesn't know of changes and has to be off.
 */
export const createSharingLink = () => {
  const underWay = new Map<string, Question>();
  let changes = 0;
  const countChange = () => {
    changes += 1;
  };

  const open = (key: string, send: () => Answer): Question => {
    const sendAgain = new Subject<void>();
    const answer = sendAgain.pipe(
      startWith(undefined),
      // As notifications, so that the answer's end is the end of all.
      switchMap(() => send().pipe(materialize())),
      dematerialize(),
      finalize(() => underWay.delete(key)),
      shareReplay({ bufferSize: 1, refCount: true }),
    );
    const question = { answer, changes, sendAgain };
    underWay.set(key, question);
    return question;
  };

  return new ApolloLink((operation, forward) => {
    if (operation.operationType === OperationTypeNode.MUTATION) {
      return forward(operation).pipe(tap({ next: countChange, error: countChange }));
    }
    // What is under way may tell of the time before somebody else's change, or never be answered.
    if (operation.getContext().isAskedAnew) return forward(operation);
    const key = print(operation.query) + canonicalStringify(operation.variables);
    const question = underWay.get(key) ?? open(key, () => forward(operation));
    if (question.changes !== changes) {
      question.changes = changes;
      question.sendAgain.next();
    }
    return question.answer;
  });
};
