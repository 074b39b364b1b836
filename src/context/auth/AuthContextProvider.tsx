/*
 * Calls the session hook in one place and shares its result, so that readers below see the same
 * session.
 */
import type { ReactNode } from "react";
import { authContext } from "./authContext";
import { useAuthContext } from "./useAuthContext";

interface AuthContextProviderProps {
  children: ReactNode;
}

/** Tells everything below who is signed in. */
export const AuthContextProvider = ({ children }: AuthContextProviderProps) => (
  <authContext.Provider value={useAuthContext()}>{children}</authContext.Provider>
);
