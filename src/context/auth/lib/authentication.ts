import type { ApolloClient } from "@apollo/client";
import { restClient } from "@/collection/graphql/clients/restClient";
import { GET_CURRENT_USER } from "@/collection/graphql/users";
import { rememberSender } from "@/lib/ajax";
import { finishLogout } from "@/lib/authentication";

/** Who has just signed in is not told the answer to a question from before that. */
export const askedAnew = { queryDeduplication: false };

/** The signed-in user, from the cache when it is there. Fails when nobody is signed in. */
export const authentication = async (
  requestOptions: Pick<ApolloClient.QueryOptions, "context" | "fetchPolicy"> = {},
) => {
  if (requestOptions.fetchPolicy !== "cache-only") await finishLogout();
  const answer = await restClient.query({ ...requestOptions, query: GET_CURRENT_USER });
  if (answer.data?.currentUser) rememberSender(answer.data.currentUser.id);
  return answer;
};
