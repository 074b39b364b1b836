import { ApolloClient } from "@apollo/client";

import { defaultCache } from "../cache";
import { ComputedFields } from "./ComputedFields";
import { defaultOptions } from "./defaultOptions";
import { restLink } from "./links/restLink";

/**
 * REST resources alone, without a sign-in guard, toasts or reports: who is signed in is asked
 * through it. Everything else is better asked through the main client, which serves them too.
 */
export const restClient = new ApolloClient({
  cache: defaultCache,
  defaultOptions,
  link: restLink,
  localState: new ComputedFields(),
});
