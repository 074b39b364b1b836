import { ApolloClient, ApolloLink } from "@apollo/client";

import { defaultCache } from "../cache";
import { ComputedFields } from "./ComputedFields";
import { defaultOptions } from "./defaultOptions";
import { authLink } from "./links/authLink";
import { createHttpLink } from "./links/createHttpLink";
import { createSharingLink } from "./links/createSharingLink";
import { declinedMutationLink } from "./links/declinedMutationLink";
import { trackingCallback } from "./links/trackingCallback";
import { unansweredLink } from "./links/unansweredLink";

/** The partner advisor programme's content. */
export const advisorClient = new ApolloClient({
  cache: defaultCache,
  defaultOptions,
  link: ApolloLink.from([
    createSharingLink(),
    trackingCallback,
    unansweredLink,
    authLink,
    declinedMutationLink,
    createHttpLink("/v2.0/zenthra-plus/graphql"),
  ]),
  localState: new ComputedFields(),
  queryDeduplication: false,
});
