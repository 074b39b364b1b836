import { ApolloClient, InMemoryCache } from "@apollo/client";
import { defaultOptions } from "./defaultOptions";
import { createGuardedLink } from "./links/createGuardedLink";
import { createSharingLink } from "./links/createSharingLink";

const cache = new InMemoryCache({
  typePolicies: {
    // A shorter list takes the place of a longer one.
    Query: { fields: { getUserNotifications: { merge: false } } },
    // "Subscription" is a record here, not GraphQL's root, which gets another name.
    SubscriptionRoot: { subscriptionType: true },
    Subscription: { keyFields: ["notificationType"] },
  },
});

/** The user's alerts and alert settings. */
export const notificationsClient = new ApolloClient({
  cache,
  defaultOptions,
  link: createSharingLink().concat(createGuardedLink("/v2.0/notifications/graphql")),
  queryDeduplication: false,
});
