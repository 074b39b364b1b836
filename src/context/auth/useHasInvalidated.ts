import type { ErrorLike } from "@apollo/client";
import { ServerError } from "@apollo/client/errors";
import { useEffect, useRef, useState } from "react";

const FORBIDDEN = 403;

/**
 * Whether the session that was open during this page's life has ended: the server refuses it, or
 * another tab has signed somebody else in, for whom the data on this page is not meant.
 */
export const useHasInvalidated = (userId: number | undefined, error?: ErrorLike): boolean => {
  const firstUserId = useRef(userId);
  const [hasInvalidated, setHasInvalidated] = useState(false);

  useEffect(() => {
    if (firstUserId.current === undefined) {
      firstUserId.current = userId;
      return;
    }
    const isRefused = ServerError.is(error) && error.statusCode === FORBIDDEN;
    const isSomebodyElse = userId !== undefined && userId !== firstUserId.current;
    if (isRefused || isSomebodyElse) setHasInvalidated(true);
  }, [error, userId]);

  return hasInvalidated;
};
