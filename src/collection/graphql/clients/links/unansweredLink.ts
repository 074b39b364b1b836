import { type ApolloClient, ApolloLink } from "@apollo/client";
import { CombinedGraphQLErrors } from "@apollo/client/errors";
import { OperationTypeNode } from "graphql";
import { tap } from "rxjs";
import { askForRepetition, isUnanswered, pause, settleGivenUp } from "@/lib/ajax";
import { rereadScreens } from "../rereadScreens";
import { healingLink } from "./healingLink";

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

/** Some of it was done, though the server tells of errors. */
const isHalfDone = (error: unknown) =>
  CombinedGraphQLErrors.is(error) && Object.values(error.data ?? {}).some((part) => part !== null);

/**
 * After a change that the server didn't answer, however often it was sent, nobody knows whether it was
 * made. So all that the screens show is read again, and the rest when a screen needs it. Questions without
 * an answer are asked again by and by.
 */
export const unansweredLink = new ApolloLink((operation, forward) => {
  if (operation.operationType !== OperationTypeNode.MUTATION) {
    return healingLink.request(operation, forward);
  }
  const reread = (error: unknown) => {
    if (!isUnanswered(error) && !isGivenUp(error) && !isHalfDone(error)) return;
    rereading ??= rereadWhenReachable(operation.client);
    // Each screen tells by itself what it could not read.
    rereading.catch(() => {});
  };
  return forward(operation).pipe(tap({ error: reread }));
});
