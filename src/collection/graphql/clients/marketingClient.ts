import { ApolloClient, ApolloLink } from "@apollo/client";

import { defaultCache } from "../cache";
import { requiresFeatureDirective, requiresPermissionDirective } from "../directives";
import { ComputedFields } from "./ComputedFields";
import { defaultOptions } from "./defaultOptions";
import { additionalInfoLink } from "./links/additionalInfoLink";
import { authLink } from "./links/authLink";
import { createHttpLink } from "./links/createHttpLink";
import { createSharingLink } from "./links/createSharingLink";
import { declinedMutationLink } from "./links/declinedMutationLink";
import { errorLink } from "./links/errorLink";
import { inOrderLink } from "./links/inOrderLink";
import { listedActivitiesLink } from "./links/listedActivitiesLink";
import { longListsLink } from "./links/longListsLink";
import { restLink } from "./links/restLink";
import { trackingCallback } from "./links/trackingCallback";
import { unansweredLink } from "./links/unansweredLink";
import { wholeListsLink } from "./links/wholeListsLink";
import "./registerClientMessages";

/** The main client: every screen's records, REST resources included. */
export const marketingClient = new ApolloClient({
  assumeImmutableResults: true,
  cache: defaultCache,
  defaultOptions,
  documentTransform: requiresFeatureDirective.concat(requiresPermissionDirective),
  link: ApolloLink.from([
    createSharingLink(),
    longListsLink,
    additionalInfoLink,
    trackingCallback,
    unansweredLink,
    authLink,
    errorLink,
    listedActivitiesLink,
    wholeListsLink,
    declinedMutationLink,
    inOrderLink,
    restLink,
    createHttpLink("/v2.0/grain-marketing/graphql"),
  ]),
  localState: new ComputedFields(),
  queryDeduplication: false,
});
