import { marketingClient } from "@/collection/graphql/clients";

/** Keeps a query's answer current, as a screen does. */
export const watch: typeof marketingClient.watchQuery = (options) => {
  const query = marketingClient.watchQuery(options);
  query.subscribe({ error: () => {} });
  return query;
};
