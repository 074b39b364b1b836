import { ApolloLink } from "@apollo/client";
import { authLink } from "./authLink";
import { createHttpLink } from "./createHttpLink";
import { trackingCallback } from "./trackingCallback";

/** The links of the clients beside the main one. */
export const createGuardedLink = (uri: string) =>
  ApolloLink.from([trackingCallback, authLink, createHttpLink(uri)]);
