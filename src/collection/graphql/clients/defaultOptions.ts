import type { ApolloClient } from "@apollo/client";

export const defaultOptions = {
  watchQuery: {
    // By "cache-first" a change of the records wouldn't be shown while they are asked for again, and
    // never if that fails. Once a question is asked, "cache-and-network" sends no more than that one.
    nextFetchPolicy: (policy, { initialFetchPolicy, reason }) => {
      if (reason === "variables-changed") return initialFetchPolicy;
      return policy === "cache-first" ? "cache-and-network" : policy;
    },
    // A poll or refetch must not put the screen back to "loading".
    notifyOnNetworkStatusChange: false,
  },
} satisfies ApolloClient.DefaultOptions;
