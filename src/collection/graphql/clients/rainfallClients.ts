import { ApolloClient, InMemoryCache } from "@apollo/client";
import { defaultOptions } from "./defaultOptions";
import { createGuardedLink } from "./links/createGuardedLink";

/** Each kind of rainfall has its own client: their answers would overwrite one another's fields. */
const createRainfallClient = () =>
  new ApolloClient({
    assumeImmutableResults: true,
    cache: new InMemoryCache(),
    defaultOptions,
    link: createGuardedLink("/v2.0/rain/graphql"),
  });

export const last24RainfallClient = createRainfallClient();
export const historicalRainfallClient = createRainfallClient();
