import { ApolloLink } from "@apollo/client";
import { authLink } from "./authLink";
import { createHttpLink } from "./createHttpLink";
import { declinedMutationLink } from "./declinedMutationLink";
import { trackingCallback } from "./trackingCallback";
import { unansweredLink } from "./unansweredLink";

/** The links of the clients beside the main one. */
export const createGuardedLink = (uri: string) =>
  ApolloLink.from([
    trackingCallback,
    unansweredLink,
    authLink,
    declinedMutationLink,
    createHttpLink(uri),
  ]);
