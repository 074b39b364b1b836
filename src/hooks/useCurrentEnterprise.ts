import { useQuery } from "@apollo/client/react";
import { marketingClient } from "@/collection/graphql/clients";
import { followChanges } from "@/collection/graphql/clients/followChanges";
import { GET_CURRENT_ENTERPRISE } from "@/collection/graphql/enterprise";
import { useAuth } from "@/context/auth";

/** The farm of the signed-in user; absent until it has loaded and while nobody is signed in. */
export const useCurrentEnterprise = () => {
  const { isLoggedIn } = useAuth();
  const { data, loading, refetch } = useQuery(GET_CURRENT_ENTERPRISE, {
    client: marketingClient,
    nextFetchPolicy: followChanges,
    skip: !isLoggedIn,
  });
  // Apollo keeps the former answer of a query that is skipped.
  const currentEnterprise = isLoggedIn ? (data?.currentEnterprise ?? undefined) : undefined;
  return { currentEnterprise, loading: loading && !data, refetch };
};
