import type { ErrorLike } from "@apollo/client";
import { ServerError } from "@apollo/client/errors";
import { useEffect, useRef, useState } from "react";

const FORBIDDEN = 403;

/** Whether the server has ended a session that was open during this page's life. */
export const useHasInvalidated = (isLoggedIn: boolean, error?: ErrorLike): boolean => {
  const wasLoggedIn = useRef(isLoggedIn);
  const [hasInvalidated, setHasInvalidated] = useState(false);

  useEffect(() => {
    if (!wasLoggedIn.current) {
      wasLoggedIn.current = isLoggedIn;
      return;
    }
    if (ServerError.is(error) && error.statusCode === FORBIDDEN) setHasInvalidated(true);
  }, [error, isLoggedIn]);

  return hasInvalidated;
};
