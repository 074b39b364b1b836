import { type ApolloClient, ApolloLink, isReference } from "@apollo/client";
import { getMainDefinition } from "@apollo/client/utilities";
import { Kind, OperationTypeNode } from "graphql";
import { tap } from "rxjs";
import { askForRepetition, isUnanswered, pause } from "@/lib/ajax";
import { restClient } from "../restClient";
import { tellOfFailure } from "./failureNotices";

const message = "There was no answer to your request. Please check your connection and try again.";

/** The user has closed the form while its change was on the way. */
const isGivenUp = (error: unknown) => Object(error).name === "AbortError";

let rereading: Promise<void> | undefined;

const fieldsShownBy = (client: ApolloClient): string[] =>
  [...client.getObservableQueries()].flatMap(({ query }) =>
    getMainDefinition(query).selectionSet.selections.flatMap((selection) =>
      selection.kind === Kind.FIELD ? [selection.name.value] : [],
    ),
  );

/**
 * Forgets the cached lists and records that no screen shows, so that the next screen asks for them.
 * The user, the farm and the settings stay: they are no lists, and asked for without arguments.
 */
const forgetOthers = ({ cache }: ApolloClient, shown: Set<string>): void => {
  cache.modify({
    id: "ROOT_QUERY",
    fields: (value: unknown, { DELETE, fieldName, storeFieldName }) => {
      const isList = Array.isArray(value) && value.every((entry) => isReference(entry));
      const isRecord = isReference(value) && storeFieldName !== fieldName;
      return (isList || isRecord) && !shown.has(fieldName) ? DELETE : value;
    },
  });
};

/** Asks again what the screens show, once the server can be reached. */
const rereadScreens = async (client: ApolloClient): Promise<void> => {
  while ((await askForRepetition()) === "unreachable") await pause(5000);
  rereading = undefined;
  // The main client's screens may have asked through the other one, which shares its cache.
  const clients = client.cache === restClient.cache ? [client, restClient] : [client];
  forgetOthers(client, new Set(clients.flatMap(fieldsShownBy)));
  await Promise.all(clients.map((each) => each.refetchQueries({ include: "active" })));
};

/**
 * Tells the user of a change that the server didn't answer, however often it was sent: a browser with
 * a weak signal still calls itself online. Nobody knows whether such a change was made, so all that
 * the screens show is read again, and the rest when a screen needs it. A screen that misses the answer to a question says so itself.
 */
export const unansweredLink = new ApolloLink((operation, forward) => {
  if (operation.operationType !== OperationTypeNode.MUTATION) return forward(operation);
  const warn = (error: unknown) => {
    if (isUnanswered(error)) tellOfFailure(operation, message);
    else if (!isGivenUp(error)) return;
    rereading ??= rereadScreens(operation.client);
    // Each screen tells by itself what it could not read.
    rereading.catch(() => {});
  };
  return forward(operation).pipe(tap({ error: warn }));
});
