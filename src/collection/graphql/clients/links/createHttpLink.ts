import { ApolloLink } from "@apollo/client";
import { BaseHttpLink } from "@apollo/client/link/http";
import { OperationTypeNode } from "graphql";
import { fetchInPieces, sendChange } from "@/lib/ajax";
import { settings } from "@/lib/settings";

/** The last link of a client: posts to its endpoint on the page's own origin. */
export const createHttpLink = (uri: string) => {
  const options: BaseHttpLink.Options = {
    uri,
    credentials: "same-origin",
    // Some only tell who asks, for whoever traces the requests.
    includeUnusedVariables: true,
    headers: { "X-Client-Version": settings.clientVersion || "dev" },
  };
  return ApolloLink.split(
    ({ operationType }) => operationType === OperationTypeNode.MUTATION,
    new BaseHttpLink({ ...options, fetch: sendChange }),
    new BaseHttpLink({ ...options, fetch: fetchInPieces }),
  );
};
