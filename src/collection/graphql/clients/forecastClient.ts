/*
 * Sends operations through the guarded links to the forecast endpoint and keeps the answers in a
 * cache of its own, apart from `defaultCache`.
 */
import { ApolloClient, InMemoryCache } from "@apollo/client";
import { dataIdFromObject } from "./dataIdFromObject";
import { defaultOptions } from "./defaultOptions";
import { createGuardedLink } from "./links/createGuardedLink";

export const forecastClient = new ApolloClient({
  assumeImmutableResults: true,
  cache: new InMemoryCache({ dataIdFromObject }),
  defaultOptions,
  link: createGuardedLink("/v2.0/forecast/graphql"),
});
