import { ApolloClient } from "@apollo/client";

import { defaultCache } from "../cache";
import { ComputedFields } from "./ComputedFields";
import { defaultOptions } from "./defaultOptions";
import { healingLink } from "./links/healingLink";
import { restLink } from "./links/restLink";

/**
 * REST resources alone, without a sign-in guard, toasts or reports: who is signed in is asked
 * through it. Everything else is better asked through the main client, which serves them too.
 */
export const restClient = new ApolloClient({
  cache: defaultCache,
  defaultOptions,
  link: healingLink.concat(restLink),
  localState: new ComputedFields(),
});
