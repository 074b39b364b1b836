import type { ApolloClient } from "@apollo/client";
import { restClient } from "@/collection/graphql/clients/restClient";
import { GET_CURRENT_USER } from "@/collection/graphql/users";

/** The signed-in user, from the cache when it is there. Fails when nobody is signed in. */
export const authentication = (
  requestOptions: Pick<ApolloClient.QueryOptions, "fetchPolicy"> = {},
) => restClient.query({ ...requestOptions, query: GET_CURRENT_USER });
