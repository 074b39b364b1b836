import { type ApolloClient, ApolloLink } from "@apollo/client";
import { OperationTypeNode } from "graphql";
import { tap } from "rxjs";
import { askForRepetition, isUnanswered, pause, settleGivenUp } from "@/lib/ajax";
import { rereadScreens } from "../rereadScreens";
import { tellOfFailure } from "./failureNotices";
import { healingLink } from "./healingLink";

const message = "There was no answer to your request. Please check your connection and try again.";

/** The user has closed the form while its change was on the way. */
const isGivenUp = (error: unknown) => Object(error).name === "AbortError";

let rereading: Promise<void> | undefined;

/** Asks again what the screens show, once the server can be reached. */
const rereadWhenReachable = async (client: ApolloClient): Promise<void> => {
  while ((await askForRepetition()) === "unreachable") await pause(5000);
  rereading = undefined;
  // Should that fail, the next change tells the server.
  await settleGivenUp().catch(() => {});
  await rereadScreens(client);
};

/**
 * Tells the user of a change that the server didn't answer, however often it was sent: a browser with
 * a weak signal still calls itself online. Nobody knows whether such a change was made, and the words of
 * a screen would deny it. So all that the screens show is read again, and the rest when a screen needs
 * it. A screen that misses the answer to a question says so itself, and the question is asked again by
 * and by. One that a press of a button asks has no screen: it is `isPressed`.
 */
export const unansweredLink = new ApolloLink((operation, forward) => {
  const { client, operationType } = operation;
  const isChange = operationType === OperationTypeNode.MUTATION;
  if (!isChange && !operation.getContext().isPressed) {
    return healingLink.request(operation, forward);
  }
  const warn = (error: unknown) => {
    if (isUnanswered(error)) tellOfFailure(operation, message);
    else if (!isGivenUp(error)) return;
    if (!isChange) return;
    rereading ??= rereadWhenReachable(client);
    // Each screen tells by itself what it could not read.
    rereading.catch(() => {});
  };
  return forward(operation).pipe(tap({ error: warn }));
});
