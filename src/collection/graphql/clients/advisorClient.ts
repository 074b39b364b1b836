import { ApolloClient } from "@apollo/client";

import { defaultCache } from "../cache";
import { ComputedFields } from "./ComputedFields";
import { defaultOptions } from "./defaultOptions";
import { createGuardedLink } from "./links/createGuardedLink";

/** The partner advisor programme's content. */
export const advisorClient = new ApolloClient({
  cache: defaultCache,
  defaultOptions,
  link: createGuardedLink("/v2.0/zenthra-plus/graphql"),
  localState: new ComputedFields(),
});
