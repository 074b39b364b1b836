import type { ApolloClient } from "@apollo/client";
import { restClient } from "@/collection/graphql/clients/restClient";
import { GET_CURRENT_USER } from "@/collection/graphql/users";
import { rememberSender } from "@/lib/ajax";
import { finishLogout } from "@/lib/authentication";

/** The signed-in user, from the cache when it is there. Fails when nobody is signed in. */
export const authentication = async (
  requestOptions: Pick<ApolloClient.QueryOptions, "fetchPolicy"> = {},
) => {
  if (requestOptions.fetchPolicy !== "cache-only") await finishLogout();
  const answer = await restClient.query({ ...requestOptions, query: GET_CURRENT_USER });
  if (answer.data?.currentUser) rememberSender(answer.data.currentUser.id);
  return answer;
};
