import { type ApolloClient, type DocumentNode, isReference } from "@apollo/client";
import { getMainDefinition } from "@apollo/client/utilities";
import { Kind } from "graphql";
import { restClient } from "./restClient";

/** What a query asks for, by the server's names. */
export const fieldsOf = (query: DocumentNode): string[] =>
  getMainDefinition(query).selectionSet.selections.flatMap((selection) =>
    selection.kind === Kind.FIELD ? [selection.name.value] : [],
  );

export const fieldsShownBy = (client: ApolloClient): string[] =>
  [...client.getObservableQueries()].flatMap(({ query }) => fieldsOf(query));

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

/** Asks again for all that the screens show, and for the rest when a screen needs it. */
export const rereadScreens = async (client: ApolloClient): Promise<void> => {
  // The main client's screens may have asked through the other one, which shares its cache.
  const clients = client.cache === restClient.cache ? [client, restClient] : [client];
  forgetOthers(client, new Set(clients.flatMap(fieldsShownBy)));
  await Promise.all(clients.map((each) => each.refetchQueries({ include: "active" })));
};
