import { ApolloClient, InMemoryCache } from "@apollo/client";
import { defaultOptions } from "./defaultOptions";
import { createGuardedLink } from "./links/createGuardedLink";

const cache = new InMemoryCache({
  typePolicies: {
    // "Subscription" is a record here, not GraphQL's root, which gets another name.
    SubscriptionRoot: { subscriptionType: true },
    Subscription: { keyFields: ["notificationType"] },
  },
});

/** The user's alerts and alert settings. */
export const notificationsClient = new ApolloClient({
  cache,
  defaultOptions,
  link: createGuardedLink("/v2.0/notifications/graphql"),
});
