import { useContext } from "react";
import { authContext, type Session } from "./authContext";

/** The session: who is signed in, and signing in and out. */
export const useAuth = (): Session => {
  const session = useContext(authContext);
  if (!session) throw new Error("Authorization context required");
  return session;
};
