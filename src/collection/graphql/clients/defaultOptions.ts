import type { ApolloClient } from "@apollo/client";

/** A poll or refetch must not put the screen back to "loading". */
export const defaultOptions = {
  watchQuery: { notifyOnNetworkStatusChange: false },
} satisfies ApolloClient.DefaultOptions;
