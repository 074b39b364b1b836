import { type ApolloClient, ApolloLink } from "@apollo/client";
import { OperationTypeNode } from "graphql";
import { tap } from "rxjs";
import { askForRepetition, pause } from "@/lib/ajax";
import { tellOfFailure } from "./failureNotices";

const message = "There was no answer to your request. Please check your connection and try again.";

/** A request that is never answered fails with the browser's own error. */
export const isUnanswered = (error: unknown) => error instanceof TypeError;

let rereading: Promise<void> | undefined;

/** Asks again what the screens show, once the server can be reached. */
const rereadScreens = async (client: ApolloClient): Promise<void> => {
  while ((await askForRepetition()) === "unreachable") await pause(5000);
  rereading = undefined;
  await client.refetchQueries({ include: "active" });
};

/**
 * Tells the user of a change that the server didn't answer, however often it was sent: a browser with
 * a weak signal still calls itself online. Nobody knows whether such a change was made, so all that
 * the screens show is read again. A screen that misses the answer to a question says so itself.
 */
export const unansweredLink = new ApolloLink((operation, forward) => {
  if (operation.operationType !== OperationTypeNode.MUTATION) return forward(operation);
  const warn = (error: unknown) => {
    if (!isUnanswered(error)) return;
    tellOfFailure(operation, message);
    rereading ??= rereadScreens(operation.client);
    // Each screen tells by itself what it could not read.
    rereading.catch(() => {});
  };
  return forward(operation).pipe(tap({ error: warn }));
});
