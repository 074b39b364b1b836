import { useReactiveVar } from "@apollo/client/react";
import { useEffect, useMemo } from "react";
import { isSessionLost } from "@/collection/graphql/clients/isSessionLost";
import { GET_CURRENT_USER } from "@/collection/graphql/users";
import { useRestQuery } from "@/hooks/useRestQuery";
import { useWindow } from "@/hooks/useWindow";
import { EventChannel } from "@/lib/channel";
import { createSessionActions } from "./createSessionActions";
import { askedAnew } from "./lib/authentication";
import { onReturn } from "./onReturn";
import { sharedState } from "./sharedState";
import { useHasInvalidated } from "./useHasInvalidated";
import { useOwnUser } from "./useOwnUser";

const POLL_INTERVAL = 5 * 60 * 1000;

/** The session value. Only the provider computes it, so that one poll serves the whole page. */
export const useAuthContext = () => {
  const page = useWindow();
  const { data, error, refetch, ...question } = useRestQuery(GET_CURRENT_USER, {
    context: askedAnew,
    pollInterval: POLL_INTERVAL,
  });
  // Where questions overlap, the first answer leaves it "loading". The page would go, with all that is
  // typed in it.
  const loading = question.loading && !data && !error;
  const { isLoggingOut } = useReactiveVar(sharedState);
  const answered = data?.currentUser ?? null;
  const currentUser = useOwnUser(answered);
  const isLoggedIn = currentUser !== null && !isLoggingOut;
  useEffect(() => EventChannel.getChannel("app").on("refused", isSessionLost), []);
  useEffect(() => (isLoggedIn ? onReturn(isSessionLost) : undefined), [isLoggedIn]);
  const hasInvalidated = useHasInvalidated(
    isLoggedIn ? answered?.id : undefined,
    // Who signs out is refused from then on.
    isLoggingOut ? undefined : error,
  );
  const actions = useMemo(() => createSessionActions(refetch, page), [refetch, page]);

  return useMemo(
    () => ({ currentUser, hasInvalidated, isLoggedIn, isLoggingOut, loading, ...actions }),
    [currentUser, hasInvalidated, isLoggedIn, isLoggingOut, loading, actions],
  );
};
